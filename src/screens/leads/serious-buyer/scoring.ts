import type { NuskSBFormState, ScoringResult } from '@/state/serious-buyer';

import { calculateAffordability } from './affordability';

const P1_THRESHOLD = 45;
const MINIMUM_VIABLE_LOAN_AMOUNT = 100_000;

/** Keeps a buyer below the threshold, whatever else they answer. */
const RULED_OUT = -100;

type Row = {
  [Field in keyof NuskSBFormState]: [Field, NuskSBFormState[Field], number];
}[keyof NuskSBFormState];

/** Field, answer, points. Every other answer scores nothing. */
const SCORING_TABLE: readonly Row[] = [
  ['purchaseType', 'first-time-buyer', 20],
  ['wantsToView', true, 5],
  ['needsToSell', 'no', 20],
  ['saleStage', 'offer-accepted', 10],
  ['hasCurrentMortgage', 'yes', 5],
  ['proceedTime', 'asap', 20],
  ['proceedTime', 'next-three-months', 10],
  ['proceedTime', 'next-six-months', -10],
  ['proceedTime', 'next-twelve-months', -10],
  ['proceedTime', 'over-twelve-months', RULED_OUT],
  ['hasBorrowingEstimate', 'confirmed', 10],
  ['hasBorrowingEstimate', 'estimated', 5],
  ['usingBuyingScheme', 'yes', RULED_OUT],
  ['badCredit', 'yes', RULED_OUT],
  ['plansAfterViewing', 'ready-to-go', 20],
  ['plansAfterViewing', 'comparison', 10],
  ['plansAfterViewing', 'early-stages', 5],
];

function calculateScore(answers: NuskSBFormState): number {
  return SCORING_TABLE.reduce(
    (sum, [field, answer, points]) => sum + (answers[field] === answer ? points : 0),
    0,
  );
}

/** How ready the buyer is, and whether they could borrow what this listing needs. */
export function calculateScoringResults(
  answers: NuskSBFormState,
  price: number | null | undefined,
): ScoringResult {
  const neededLoan = (price ?? 0) - (answers.depositAmount ?? 0);
  const score = calculateScore(answers) + (neededLoan < MINIMUM_VIABLE_LOAN_AMOUNT ? RULED_OUT : 0);

  const { totalBorrowingValue, mortgageAmountValue } = calculateAffordability(answers);
  const quarvoBorrowingMax = Math.max(totalBorrowingValue, mortgageAmountValue);

  return {
    score,
    priority: score >= P1_THRESHOLD ? 'P1' : 'P2',
    isAffordable: quarvoBorrowingMax >= neededLoan,
    quarvoBorrowingMin: Math.min(totalBorrowingValue, mortgageAmountValue),
    quarvoBorrowingMax,
  };
}
