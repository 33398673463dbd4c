import type { RouteParams, SCREEN } from '@/navigation';
import type { NuskSBFormState } from '@/state/serious-buyer';

import type { ChoiceField } from './choice-questions';

export type ExitName = NonNullable<RouteParams[typeof SCREEN.LEAD_FORM_CONFIRMATION_SCREEN]['exitTo']>;

type Rule = (answers: NuskSBFormState) => boolean;
type JourneyExit = { when: Rule; to: ExitName };

export type JourneyStep = {
  /** The field that the step answers. */
  id: ChoiceField | 'depositAmount' | 'annualIncome';
  /** Reads only answers that come before the step, so that answering never moves the steps already taken. */
  shouldShow?: Rule;
  exits?: readonly JourneyExit[];
};

const mayOwnAHome: Rule = ({ purchaseType }) => purchaseType !== 'first-time-buyer';
const usesMortgage: Rule = ({ usingMortgage }) => usingMortgage === 'yes';

export const journeyConfig: readonly [JourneyStep, ...JourneyStep[]] = [
  { id: 'proceedTime' },
  { id: 'intention' },
  { id: 'needsToSell', shouldShow: mayOwnAHome },
  { id: 'saleStage', shouldShow: (answers) => mayOwnAHome(answers) && answers.needsToSell === 'yes' },
  { id: 'hasCurrentMortgage', shouldShow: mayOwnAHome },
  {
    id: 'usingMortgage',
    exits: [
      { when: (answers) => usesMortgage(answers) && answers.intention === 'rent-it-out', to: 'btl' },
      { when: ({ usingMortgage }) => usingMortgage === 'no', to: 'conveyancing' },
    ],
  },
  { id: 'hasBorrowingEstimate' },
  { id: 'usingBuyingScheme' },
  { id: 'numberOfApplicants', shouldShow: usesMortgage },
  { id: 'depositAmount', shouldShow: usesMortgage },
  { id: 'annualIncome' },
  { id: 'badCredit' },
  { id: 'plansAfterViewing' },
];

export function getVisibleSteps(answers: NuskSBFormState): JourneyStep[] {
  return journeyConfig.filter(({ shouldShow }) => shouldShow?.(answers) ?? true);
}

export function findMatchingExit({ exits }: JourneyStep, answers: NuskSBFormState): ExitName | null {
  return exits?.find(({ when }) => when(answers))?.to ?? null;
}
