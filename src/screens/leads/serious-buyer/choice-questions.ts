import type { NuskSBFormState } from '@/state/serious-buyer';

export type ChoiceField =
  | 'proceedTime'
  | 'intention'
  | 'needsToSell'
  | 'saleStage'
  | 'hasCurrentMortgage'
  | 'usingMortgage'
  | 'hasBorrowingEstimate'
  | 'usingBuyingScheme'
  | 'numberOfApplicants'
  | 'badCredit'
  | 'plansAfterViewing';

export type ChoiceQuestion<Field extends ChoiceField> = {
  question: string;
  description?: string;
  /** An option's `note` shows below the list while that option is the stored answer. */
  options: readonly { value: NonNullable<NuskSBFormState[Field]>; label: string; note?: string }[];
};

const PROCEED_TIME_DESCRIPTION =
  "This helps us to know where you're at in your buying journey and a rough estimate is fine. On average, it takes 15-20 weeks for a property to go from 'under offer' to completion.";

const YES_OR_NO = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No' },
] as const;

export const CHOICE_QUESTIONS: { [Field in ChoiceField]: ChoiceQuestion<Field> } = {
  proceedTime: {
    question: 'When are you looking to buy?',
    description: PROCEED_TIME_DESCRIPTION,
    options: [
      { value: 'asap', label: 'ASAP' },
      { value: 'next-three-months', label: 'Within the next 3 months' },
      { value: 'next-six-months', label: 'Within 6 months' },
      { value: 'next-twelve-months', label: 'Within 12 months' },
      { value: 'over-twelve-months', label: '12+ months' },
    ],
  },
  intention: {
    question: 'Will you live in the property?',
    options: [
      { value: 'live-in-it', label: "Yes - I'll live there" },
      { value: 'rent-it-out', label: "No - I'll rent it out" },
    ],
  },
  needsToSell: { question: 'Do you need to sell a property to buy this one?', options: YES_OR_NO },
  saleStage: {
    question: 'What stage is your sale at?',
    options: [
      { value: 'not-on-market', label: 'My home is not on the market yet' },
      { value: 'on-market', label: 'My home is on the market' },
      { value: 'offer-accepted', label: 'I have accepted an offer' },
    ],
  },
  hasCurrentMortgage: { question: 'Do you currently have a mortgage?', options: YES_OR_NO },
  usingMortgage: {
    question: 'Will you use a mortgage to buy your next property?',
    options: [
      { value: 'yes', label: "Yes – I'll be using a mortgage" },
      { value: 'no', label: 'No' },
    ],
  },
  hasBorrowingEstimate: {
    question: 'Do you have a borrowing estimate?',
    options: [
      { value: 'confirmed', label: 'Confirmed' },
      { value: 'estimated', label: 'Estimated' },
      { value: 'no', label: 'No' },
    ],
  },
  usingBuyingScheme: { question: 'Are you using a buying scheme?', options: YES_OR_NO },
  numberOfApplicants: {
    question: 'How many applicants will be on the mortgage?',
    description: "If you're applying with someone else, you may be able to borrow more.",
    options: [
      { value: 1, label: 'One' },
      { value: 2, label: 'Two' },
      {
        value: 3,
        label: 'More than two',
        note: "Most lenders will only consider the two highest earners. We'll only ask you about these two for now.",
      },
    ],
  },
  badCredit: {
    question: 'Is anything likely to negatively affect your approval for a mortgage?',
    options: YES_OR_NO,
  },
  plansAfterViewing: {
    question: "If you like the property, what's your next step?",
    options: [
      { value: 'ready-to-go', label: 'Make an offer' },
      { value: 'second-opinion', label: 'Book a second viewing' },
      { value: 'comparison', label: 'Keep looking at other properties' },
      { value: 'early-stages', label: 'Keep researching for now' },
    ],
  },
};
