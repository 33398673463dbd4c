import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { BackButton, useHeader } from '@/design-system/header';
import { Screen } from '@/design-system/screen';
import { StepTransition } from '@/design-system/step-transition';
import { useBack } from '@/platform/system/back-button';
import { useAnalytics } from '@/services/analytics';

import { PAGE_WIDTH } from '../components/step-page';
import { Confirmation } from './components/confirmation';
import { Introduction } from './components/introduction';
import { EditStep, StepHeader } from './components/step-pieces';
import { BASE_TAXONOMY } from './events';
import { getEditLabel, initialFormState, type AgentValuationFormValues as Values } from './form';
import { StepAddress } from './steps/step-address';
import { StepContactAgents } from './steps/step-contact-agents';
import { StepUserDetails } from './steps/step-user-details';
import { StepYourPlan } from './steps/step-your-plan';
import { useValuationLead } from './use-valuation-lead';

const ADDRESS = 0;
const PLAN = 1;
const DETAILS = 2;
const AGENTS = 3;

const STEPS: { title: string; description?: string; summarise?: (values: Values) => string }[] = [
  { title: 'Your property location', summarise: ({ fullAddress }) => fullAddress },
  { title: 'Your plan', summarise: getEditLabel },
  {
    title: 'Your details',
    description:
      "We'll send you a confirmation to your email address. We'll only share your name and number with your chosen agents so they can get in touch regarding your valuation.",
    summarise: ({ fullName, email, telephoneNumber }) => `${fullName} - ${email} - ${telephoneNumber}`,
  },
  { title: "Select the agents you'd like to contact" },
];

const SCROLL_PROPS = {
  bounces: false,
  overScrollMode: 'never',
  showsVerticalScrollIndicator: false,
} as const;

/** One step is open. Those before it have folded into summaries, and those after it are not there yet. */
export function AgentValuationFormScreen() {
  // A field shows its error only once it is left, so an invalid one must not be given the focus.
  const form = useForm<Values>({ defaultValues: initialFormState, mode: 'all', shouldFocusError: false });
  const [chosenStep, setOpenStep] = useState(ADDRESS);
  const lead = useValuationLead(form, chosenStep === AGENTS);
  const { isSending, recipients } = lead;
  const openStep = lead.isEmailRefused ? DETAILS : chosenStep;
  useAnalytics({ eventName: 'Viewed Page', taxonomy: BASE_TAXONOMY });

  // The page changes its length with every step, which may leave the new one out of sight.
  const scroller = useRef<ScrollView>(null);
  const revealedStep = useRef(openStep);

  function handleStepLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (revealedStep.current === openStep) return;
    revealedStep.current = openStep;
    scroller.current?.scrollTo({ y: layout.y, animated: false });
  }

  function open(step: number) {
    lead.clearFailure();
    setOpenStep(step);
  }

  // Leaving the screen forgets all that was typed.
  const isUnfinished = !recipients && openStep !== ADDRESS;

  function stepBack() {
    if (!isSending) open(openStep - 1);
  }

  useBack(useIsFocused() && isUnfinished, stepBack);
  const onPress = isUnfinished ? stepBack : undefined;
  useHeader({ LeftActionComponent: <BackButton onPress={onPress} /> }, [isUnfinished, openStep, isSending]);

  function renderOpenStep() {
    if (recipients) return <Confirmation agents={recipients} />;

    const { title = '', description } = STEPS[openStep] ?? {};
    return (
      <>
        <StepHeader step={openStep + 1} title={title} description={description} />
        {openStep === ADDRESS && <StepAddress onNext={() => open(PLAN)} />}
        {openStep === PLAN && <StepYourPlan onNext={() => open(DETAILS)} />}
        {openStep === DETAILS && <StepUserDetails onNext={() => open(AGENTS)} />}
        {openStep === AGENTS && (
          <StepContactAgents
            optOut={lead.optOut.isOffered ? lead.optOut.checkbox : undefined}
            isSubmitting={isSending}
            failure={lead.failure}
            onSubmit={lead.submit}
          />
        )}
      </>
    );
  }

  return (
    <Screen
      ref={scroller}
      preset="scroll"
      testID="form-screen"
      safeAreaEdges={['bottom']}
      ScrollViewProps={SCROLL_PROPS}
    >
      <View style={styles.page}>
        {!recipients && <Introduction />}
        {!recipients &&
          STEPS.slice(0, openStep).map(({ title, summarise }, step) => (
            <EditStep
              key={title}
              title={title}
              label={summarise?.(form.getValues()) ?? ''}
              disabled={isSending}
              onEdit={() => open(step)}
            />
          ))}
        <View onLayout={handleStepLayout}>
          <FormProvider {...form}>
            <StepTransition step={String(openStep)}>{renderOpenStep()}</StepTransition>
          </FormProvider>
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  page: {
    width: '100%',
    maxWidth: PAGE_WIDTH,
    alignSelf: 'center',
    gap: space.S200,
    padding: space.S500,
    paddingBottom: space.M400,
  },
}));
