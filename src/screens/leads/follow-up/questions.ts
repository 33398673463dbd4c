export type Question = {
  heading: string;
  control: 'radio' | 'toggle';
  options: readonly { label: string; value: string }[];
  /** The step's name in analytics. */
  trackingLabel: string;
};

const BUYER_INTENT_FORM: Question = {
  heading: 'Where are you up to in your home buying journey?',
  control: 'radio',
  options: [
    { label: "I'm just getting started", value: 'buyerIntent_gettingStarted' },
    { label: "I'm currently viewing properties", value: 'buyerIntent_viewingProperties' },
    { label: "I'm ready to make an offer", value: 'buyerIntent_readyToOffer' },
  ],
  trackingLabel: 'serious_buyer_buying_journey',
};

const BUYER_TIME_FRAME_FORM: Question = {
  heading: 'How soon are you hoping to buy?',
  control: 'radio',
  options: [
    { label: 'As soon as possible', value: 'buyerTimeFrame_asap' },
    { label: '3 months', value: 'buyerTimeFrame_3_months' },
    { label: '6 months', value: 'buyerTimeFrame_6_months' },
    { label: '12 months', value: 'buyerTimeFrame_12_months' },
    { label: 'More than 12 months', value: 'buyerTimeFrame_more_than_12_months' },
  ],
  trackingLabel: 'serious_buyer_time_frame',
};

const CONSIDER_MORTGAGE_FORM: Question = {
  heading: 'Will you be using a mortgage for your home purchase?',
  control: 'toggle',
  options: [
    { label: 'Yes', value: 'considerMortgage_yes' },
    { label: 'No', value: 'considerMortgage_no' },
  ],
  trackingLabel: 'serious_buyer_consider_mortgage',
};

const MORTGAGE_IN_PRINCIPLE_FORM: Question = {
  heading: 'Have you already got a Mortgage in Principle?',
  control: 'toggle',
  options: [
    { label: 'Yes', value: 'mortgageInPrinciple_yes' },
    { label: 'No', value: 'mortgageInPrinciple_no' },
  ],
  trackingLabel: 'serious_buyer_mortgage_in_principle',
};

/** In the order in which they are asked. */
export const formSteps = {
  buyerIntent: BUYER_INTENT_FORM,
  buyerTimeFrame: BUYER_TIME_FRAME_FORM,
  considerMortgage: CONSIDER_MORTGAGE_FORM,
  mortgageInPrinciple: MORTGAGE_IN_PRINCIPLE_FORM,
};

export type StepKey = keyof typeof formSteps;
