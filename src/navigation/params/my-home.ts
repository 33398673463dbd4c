import type { MyHomePropertyQuery, TrackedPropertyRelationship } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';

import type { SCREEN } from '../screen';

export type MyHomeRouteParams = {
  initialTab?: 'Feed' | 'Sell' | 'Mortgage & Equity' | 'Local Area';
  isDeepLink?: boolean;
  onGoBackToLocalMarketStats?: () => void;
};

type PropertyAttributes = {
  propertyType: string | null;
  bedrooms: number | null;
  bathrooms: number | null;
  livingRooms: number | null;
};

export type MyHomeParams = {
  [SCREEN.MY_HOME_ONBOARDING]: undefined;
  [SCREEN.PROPERTY_ADDRESS_LOOKUP]: { activity: 'onboarding' | 'my_home_hub' | 'my_home' };
  [SCREEN.PROPERTY_PICKER]: undefined;
  [SCREEN.PROPERTY_CONSENT_PREFERENCES]: {
    type: 'track-property' | 'update-property-permissions';
    property: {
      uprn: string;
      address: { fullAddress: string | null } | null;
      trackedProperty?: { permissions: { ids: string[] } | null } | null;
    };
    relationship?: TrackedPropertyRelationship | null;
    analytics: Taxonomy;
    isMyHome?: boolean;
  };
  [SCREEN.LOCAL_MARKET_STATS]: { insights?: unknown; property?: unknown } | undefined;
  [SCREEN.MY_HOME_LISTING_CARD]: {
    listingId: string;
    featuredType?: string | null;
    uprn?: string;
    isDeepLink?: boolean;
  };
  [SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP]: { uprn?: string } | undefined;
  [SCREEN.HOME_EQUITY]: { uprn: string; equity: unknown; estimatedPrice?: number };
  [SCREEN.EQUITY_CALCULATOR]: {
    uprn: string;
    estimatedPrice: number;
    mortgageBalance?: number;
    outstandingLoans?: number;
  };
  [SCREEN.ESTIMATE_PREFERENCE]: {
    uprn: string;
    saleEstimate:
      NonNullable<NonNullable<MyHomePropertyQuery['property']>['saleEstimate']> | null | undefined;
    fromChangeEstimate?: boolean;
    estimateTypeCreated?: 'agent' | 'personalised';
  };
  [SCREEN.BUYER_DEMAND]: { uprn: string };
  [SCREEN.CHANGE_ESTIMATE_QUESTIONS]: { uprn: string; step?: string };
  [SCREEN.EDIT_ATTRIBUTES_SCREEN]: {
    uprn: string;
    initialAttributes: Partial<PropertyAttributes>;
    setAttributesToDisplay?: (attributes: PropertyAttributes) => void;
  };
  [SCREEN.VALUATION_PROPERTY_SELECT]: undefined;
  [SCREEN.BOOK_AN_AGENT_VALUATION_FORM]: undefined;
};
