import { ProgressBar } from '@/design-system/progress';
import { StepTransition } from '@/design-system/step-transition';
import { Text } from '@/design-system/text';
import { SCREEN, type ScreenProps } from '@/navigation';

import {
  Block,
  FollowUpFrame,
  SeriousBuyerHeading,
  Terms,
  useConfirmExit,
  useReturnToListing,
} from '../frame';
import { AnnualIncomeScreen, DepositAmountScreen } from './components/amount-steps';
import { ChoiceStep } from './components/choice-step';
import type { StepProps } from './components/question';
import type { ExitName, JourneyStep } from './journey';
import { useJourney } from './use-journey';

const FIRST_QUESTION_EXTRA_TEXT =
  "We ask for this information to establish where you're up to in your house search. It also helps identify our or potential third party products and services that may be relevant and helpful to you.";

export function NuskSBQuestionControllerScreen({
  route,
  navigation,
}: ScreenProps<typeof SCREEN.NUSK_SB_QUESTIONS>) {
  const { listingId, image, pricing } = route.params;
  const { formState, step, position, totalSteps, onNext, onBack } = useJourney(
    pricing?.internalValue,
    finish,
  );
  const { confirmExitBottomSheet, onClosePress } = useConfirmExit(useReturnToListing(listingId));
  const isFirstStep = position === 0;

  function finish(exitTo?: ExitName) {
    navigation.replace(SCREEN.LEAD_FORM_CONFIRMATION_SCREEN, { listingId, exitTo });
  }

  return (
    <>
      <FollowUpFrame
        testID="serious-buyer-questions-screen"
        listingImage={image}
        onBackButtonPress={onBack}
        onCloseButtonPress={isFirstStep ? onClosePress : undefined}
        smallPrint={
          <>
            {isFirstStep && <Text fontGroup="spoon">{FIRST_QUESTION_EXTRA_TEXT}</Text>}
            <Terms />
          </>
        }
      >
        <Block>
          <SeriousBuyerHeading />
          <Text fontGroup="knife">Takes less than 60 seconds</Text>
          <ProgressBar step={position + 1} totalSteps={totalSteps} />
        </Block>
        <Block>
          <StepTransition step={step.id}>{renderStep(step, { formState, onNext })}</StepTransition>
        </Block>
      </FollowUpFrame>
      {confirmExitBottomSheet}
    </>
  );
}

function renderStep({ id }: JourneyStep, props: StepProps) {
  switch (id) {
    case 'depositAmount':
      return <DepositAmountScreen {...props} />;
    case 'annualIncome':
      return <AnnualIncomeScreen {...props} />;
    default:
      return <ChoiceStep {...props} field={id} />;
  }
}
