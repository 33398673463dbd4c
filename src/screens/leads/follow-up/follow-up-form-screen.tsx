import { useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { ProgressBar } from '@/design-system/progress';
import { StepTransition } from '@/design-system/step-transition';
import { Text } from '@/design-system/text';
import { SCREEN, type BrokerRouteParams, type FollowUpRouteParams, type ScreenProps } from '@/navigation';

import { isDiroridiGroupId, useFollowUpFormEnabled } from '../follow-up-gate';
import {
  Block,
  FollowUpFrame,
  SeriousBuyerHeading,
  Terms,
  useConfirmExit,
  useReturnToListing,
  useSuccessToast,
} from '../frame';
import { QuestionStep } from './components/question-step';
import { formSteps } from './questions';
import { useFormSteps } from './use-form-steps';
import { useTracking } from './use-tracking';

function chooseBroker({ agent, groupId }: FollowUpRouteParams): Omit<BrokerRouteParams, 'listingId'> {
  return isDiroridiGroupId(groupId)
    ? { provider: 'zavov', agent, groupId }
    : { provider: 'nusk', agent: null, groupId: null };
}

export function FollowUpFormScreen({ route, navigation }: ScreenProps<typeof SCREEN.FOLLOW_UP_FORM>) {
  const { agent, image, listingId, uprn } = route.params;
  const steps = useFormSteps();
  const { visibleStep, destination, numberOfSteps } = steps;
  const stepNumber = steps.currentStepIndex + 1;

  const { trackAnswer, trackFormSuccess } = useTracking(visibleStep, route.params);
  const { confirmExitBottomSheet, onClosePress } = useConfirmExit(useReturnToListing(listingId));
  const { trackLastSession } = useFollowUpFormEnabled();

  useSuccessToast('Your email has been sent!', `${agent ?? ''} should contact you in the next 24 hours.`);
  useEffect(trackLastSession, [trackLastSession]);

  function answer(key: string) {
    trackAnswer(key);
    steps.setAnswer(key);
  }

  function submit() {
    if (!destination) return;
    trackFormSuccess();
    const listing = { image, listingId, uprn };
    if (destination === SCREEN.FOLLOW_UP_SIMILAR_LISTINGS) navigation.replace(destination, listing);
    else navigation.replace(destination, { ...listing, ...chooseBroker(route.params) });
  }

  return (
    <>
      <FollowUpFrame
        testID="follow-up-form-screen"
        listingImage={image}
        onBackButtonPress={steps.navigateToPreviousStep}
        onCloseButtonPress={stepNumber === 1 ? onClosePress : undefined}
        smallPrint={<Terms />}
        bottomBar={
          destination && (
            <View style={styles.submitBar}>
              <Block>
                <Button onPress={submit}>Submit</Button>
              </Block>
            </View>
          )
        }
      >
        <Block>
          <SeriousBuyerHeading />
          <Row justify="space-between" gap="S200">
            <Text fontFamily="bodySemiBold">Takes less than 1 minute</Text>
            <Text fontFamily="bodySemiBold">{`${stepNumber}/${numberOfSteps}`}</Text>
          </Row>
          <ProgressBar step={stepNumber} totalSteps={numberOfSteps} />
        </Block>
        <Block>
          <StepTransition step={visibleStep}>
            <QuestionStep question={formSteps[visibleStep]} answer={steps.answer} onAnswer={answer} />
          </StepTransition>
        </Block>
      </FollowUpFrame>
      {confirmExitBottomSheet}
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  submitBar: {
    paddingVertical: theme.space.S400,
    borderTopWidth: theme.borderWidths[100],
    borderTopColor: theme.colors.graphicDividerSubtle,
  },
}));
