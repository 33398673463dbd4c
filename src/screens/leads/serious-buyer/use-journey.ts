import { useLayoutEffect, useState } from 'react';

import {
  initFromLeadData,
  readNuskLeadData,
  selectSeriousBuyer,
  setAnswer,
  setScoringResult,
  type NuskSBFormState,
} from '@/state/serious-buyer';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { findMatchingExit, getVisibleSteps, journeyConfig, type ExitName } from './journey';
import { calculateScoringResults } from './scoring';

/** Starts the answers afresh, from what the applicant has told the agent. Reading that hand-off deletes it. */
function useLeadFormSeedData() {
  const dispatch = useAppDispatch();

  // Before the first paint, which would otherwise show the answers of an earlier run.
  useLayoutEffect(() => {
    const lead = readNuskLeadData();
    dispatch(initFromLeadData(lead?.senderPropertyStatus ?? null, lead?.wantsToView ?? null));
  }, [dispatch]);
}

/** Starts the questions afresh and walks them. Only a journey that ends without an exit is scored. */
export function useJourney(price: number | null | undefined, onFinish: (exitTo?: ExitName) => void) {
  const dispatch = useAppDispatch();
  const formState = useAppSelector(selectSeriousBuyer);
  const [step, setStep] = useState(journeyConfig[0]);
  useLeadFormSeedData();

  const steps = getVisibleSteps(formState);
  const position = steps.indexOf(step);

  function onNext(newAnswers: Partial<NuskSBFormState>) {
    // The state of this render does not hold the new answers yet.
    const answers = { ...formState, ...newAnswers };
    for (const field of Object.keys(newAnswers) as (keyof NuskSBFormState)[]) {
      dispatch(setAnswer(field, answers[field]));
    }

    const exitTo = findMatchingExit(step, answers);
    if (exitTo) return onFinish(exitTo);
    const next = getVisibleSteps(answers)[position + 1];
    if (next) return setStep(next);

    dispatch(setScoringResult(calculateScoringResults(answers, price)));
    onFinish();
  }

  return {
    formState,
    step,
    position,
    totalSteps: steps.length,
    onNext,
    onBack: () => setStep(steps[position - 1] ?? step),
  };
}
