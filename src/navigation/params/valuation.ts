import type { SCREEN } from '../screen';

export type ValuationParams = {
  [SCREEN.ESTIMATE_PREFERENCE]: {
    uprn: string;
    fromChangeEstimate?: boolean;
    estimateTypeCreated?: 'agent' | 'personalised';
  };
  [SCREEN.CHANGE_ESTIMATE_QUESTIONS]: { uprn: string; step?: string };
  [SCREEN.EDIT_ATTRIBUTES_SCREEN]: { uprn: string };
  [SCREEN.VALUATION_PROPERTY_SELECT]: undefined;
  [SCREEN.BOOK_AN_AGENT_VALUATION_FORM]: undefined;
};
