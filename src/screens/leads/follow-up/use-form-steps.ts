import { useState } from 'react';

import { SCREEN } from '@/navigation';

import { formSteps, type StepKey } from './questions';

type FollowUpFormValues = Partial<Record<StepKey, string>>;

const STEP_KEYS = Object.keys(formSteps) as StepKey[];

/** These answers end the form, which then stays on their step and offers Submit. */
const DESTINATIONS = new Map([
  ['considerMortgage_no', SCREEN.FOLLOW_UP_SIMILAR_LISTINGS],
  ['mortgageInPrinciple_no', SCREEN.FOLLOW_UP_NO_MIP],
  ['mortgageInPrinciple_yes', SCREEN.FOLLOW_UP_YES_MIP],
]);

const movesOn = (answer?: string) => answer !== undefined && !DESTINATIONS.has(answer);

/** The answers are the only state: the visible step is the first whose answer does not move on. */
export function useFormSteps() {
  const [answers, setAnswers] = useState<FollowUpFormValues>({});
  const visibleStep = STEP_KEYS.find((key) => !movesOn(answers[key])) ?? 'mortgageInPrinciple';
  const currentStepIndex = STEP_KEYS.indexOf(visibleStep);
  const previousStep = STEP_KEYS[currentStepIndex - 1] ?? visibleStep;
  const answer = answers[visibleStep];

  return {
    visibleStep,
    currentStepIndex,
    numberOfSteps: STEP_KEYS.length,
    answer,
    /** Where Submit leads, once the answers have decided that. */
    destination: answer === undefined ? undefined : DESTINATIONS.get(answer),
    setAnswer: (key: string) => setAnswers({ ...answers, [visibleStep]: key }),
    navigateToPreviousStep: () =>
      setAnswers({ ...answers, [visibleStep]: undefined, [previousStep]: undefined }),
  };
}
