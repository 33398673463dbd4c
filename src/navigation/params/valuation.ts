import type { MyHomePropertyQuery } from '@/graphql';

import type { SCREEN } from '../screen';

type PropertyAttributes = {
  propertyType: string | null;
  bedrooms: number | null;
  bathrooms: number | null;
  livingRooms: number | null;
};

export type ValuationParams = {
  [SCREEN.ESTIMATE_PREFERENCE]: {
    uprn: string;
    saleEstimate:
      NonNullable<NonNullable<MyHomePropertyQuery['property']>['saleEstimate']> | null | undefined;
    fromChangeEstimate?: boolean;
    estimateTypeCreated?: 'agent' | 'personalised';
  };
  [SCREEN.CHANGE_ESTIMATE_QUESTIONS]: { uprn: string; step?: string };
  [SCREEN.EDIT_ATTRIBUTES_SCREEN]: {
    uprn: string;
    initialAttributes: Partial<PropertyAttributes>;
    setAttributesToDisplay?: (attributes: PropertyAttributes) => void;
  };
  [SCREEN.VALUATION_PROPERTY_SELECT]: undefined;
  [SCREEN.BOOK_AN_AGENT_VALUATION_FORM]: undefined;
};
