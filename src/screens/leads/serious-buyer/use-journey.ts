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

/** Reading the hand-off consumes it, so it is read once and kept. */
function useLeadFormSeedData() {
  const [lead] = useState(readNuskLeadData);
  return { senderPropertyStatus: lead?.senderPropertyStatus ?? null, wantsToView: lead?.wantsToView ?? null };
}

/** Starts the questions afresh and walks them. Only a journey that ends without an exit is scored. */
export function useJourney(price: number | null | undefined, onFinish: (exitTo?: ExitName) => void) {
  const dispatch = useAppDispatch();
  const formState = useAppSelector(selectSeriousBuyer);
  const { senderPropertyStatus, wantsToView } = useLeadFormSeedData();
  const [step, setStep] = useState(journeyConfig[0]);

  // Before the first paint, which would otherwise show the answers of an earlier run.
  useLayoutEffect(() => {
    dispatch(initFromLeadData(senderPropertyStatus, wantsToView));
  }, [dispatch, senderPropertyStatus, wantsToView]);

  const steps = getVisibleSteps(formState);
  const position = steps.indexOf(step);

  function onNext(given: Partial<NuskSBFormState>) {
    // The state of this render does not hold the new answers yet.
    const answers = { ...formState, ...given };
    for (const field of Object.keys(given) as (keyof NuskSBFormState)[]) {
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
