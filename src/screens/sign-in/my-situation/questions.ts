/*
 * Defines the sign-in questions as a graph: an option leads to another question or to 'done', and
 * also yields the sentence shown for it. Yes/no questions are built by yesOrNo, and leadsTo turns
 * a table of values into a getNext. The finished answers then go to showsMyHomeInterest, which
 * looks for signs of a home owner.
 */
import {
  UserSituationBooleanValue as Reply,
  UserSituationWhatIsYourCurrentPropertyGoalValue as Goal,
  type UserProfileInput,
} from '@/graphql';

/** A question goes by the name of the profile field that stores its answer. */
export type QuestionId = keyof UserProfileInput;
export type NextStep = QuestionId | 'done';
export type Option = { value: Goal | Reply; label: string };

export type Question = {
  label: string;
  options: readonly Option[];
  /**
   * Takes the chain's first value too, since the same option can lead to different places. After
   * the goal "Sell a property", a "Yes" to being on the market leads to
   * situationAreYouLookingToBuy; after "Buy a property" it ends the chain.
   */
  getNext: (option: Option, firstValue: Option['value']) => NextStep;
  /** The sentence that stands for the answer once it is given. */
  formatAnswer: (option: Option) => string;
};

export type Questions = Record<QuestionId, Question>;
export type Answer = { questionId: QuestionId; option: Option; displayLabel: string };

const propertyGoalsOptions: Option[] = [
  { value: Goal.BuyAProperty, label: 'Buy a property' },
  { value: Goal.RentAProperty, label: 'Rent a property' },
  { value: Goal.SellMyProperty, label: 'Sell a property' },
  { value: Goal.TrackTheValueOfMyHome, label: 'Check the value of my home' },
  { value: Goal.Other, label: 'Other' },
];

const YES_NO_OPTIONS: Option[] = [
  { value: Reply.Yes, label: 'Yes' },
  { value: Reply.No, label: 'No' },
  { value: Reply.PreferNotToSay, label: "I'd prefer not to say" },
];

/** An answer that is not listed ends the chain. */
const leadsTo =
  (next: Partial<Record<Option['value'], QuestionId>>) =>
  ({ value }: Option): NextStep =>
    next[value] ?? 'done';

/**
 * Without a getNext the question is the last of its chain, whatever the answer.
 */
function yesOrNo(
  label: string,
  { yes, no, whether }: { yes: string; no: string; whether: string },
  getNext: Question['getNext'] = () => 'done',
): Question {
  const formatAnswer = ({ value }: Option) => {
    if (value === Reply.PreferNotToSay) return `I'd prefer not to say whether ${whether}`;
    return value === Reply.Yes ? yes : no;
  };
  return { label, options: YES_NO_OPTIONS, getNext, formatAnswer };
}

export const questions: Questions = {
  situationWhatIsYourCurrentPropertyGoal: {
    label: 'I want to...',
    options: propertyGoalsOptions,
    getNext: leadsTo({
      [Goal.BuyAProperty]: 'situationAreYouAFirstTimeBuyer',
      [Goal.SellMyProperty]: 'situationIsItAlreadyOnTheMarket',
      [Goal.Other]: 'situationAreYouAHomeowner',
    }),
    formatAnswer: ({ value, label }) =>
      value === Goal.Other ? "I don't have a property goal" : `I want to ${label.toLowerCase()}`,
  },
  situationAreYouAFirstTimeBuyer: yesOrNo(
    'Are you a first-time buyer?',
    { yes: "I'm a first-time buyer", no: "I'm not a first-time buyer", whether: "I'm a first-time buyer" },
    leadsTo({ no: 'situationAreYouSellingAProperty' }),
  ),
  situationAreYouSellingAProperty: yesOrNo(
    'Are you selling a property?',
    { yes: "I'm selling a property", no: "I'm not selling a property", whether: "I'm selling a property" },
    leadsTo({ yes: 'situationIsItAlreadyOnTheMarket', no: 'situationAreYouAPropertyInvestor' }),
  ),
  situationIsItAlreadyOnTheMarket: yesOrNo(
    'Is it already on the market?',
    {
      yes: 'My property is on the market',
      no: 'My property is not on the market',
      whether: 'my property is on the market',
    },
    // With the goal of buying a property, the next question is already answered.
    ({ value }, goal) =>
      goal === Goal.BuyAProperty || value === Reply.PreferNotToSay ? 'done' : 'situationAreYouLookingToBuy',
  ),
  situationAreYouAPropertyInvestor: yesOrNo('Are you a property investor?', {
    yes: 'I am a property investor',
    no: 'I am not a property investor',
    whether: "I'm a property investor",
  }),
  situationAreYouLookingToBuy: yesOrNo('Are you looking to buy?', {
    yes: 'I am looking to buy',
    no: 'I am not looking to buy',
    whether: "I'm looking to buy",
  }),
  situationAreYouAHomeowner: yesOrNo('Are you a homeowner?', {
    yes: 'I am a homeowner',
    no: 'I am not a homeowner',
    whether: "I'm a homeowner",
  }),
};

/**
 * One match is enough. Being on the market needs no entry: that question is reached only through
 * the goal of selling or a "Yes" to selling, and both are listed. Questions without an entry count
 * as no sign.
 */
const MY_HOME_ANSWERS: Partial<Record<QuestionId, Option['value'][]>> = {
  situationWhatIsYourCurrentPropertyGoal: [Goal.SellMyProperty, Goal.TrackTheValueOfMyHome],
  situationAreYouAFirstTimeBuyer: [Reply.No],
  situationAreYouSellingAProperty: [Reply.Yes],
  situationAreYouAHomeowner: [Reply.Yes],
};

/** Whether the answers suggest that the user owns a home. */
export const showsMyHomeInterest = (answers: readonly Answer[]) =>
  answers.some(({ questionId, option }) => MY_HOME_ANSWERS[questionId]?.includes(option.value));
