import type {
  GetLocalMarketInsightsQuery,
  MyHomePropertyQuery,
  TrackedPropertyRelationship,
} from '@/graphql';
import type { Taxonomy } from '@/services/analytics';

import type { MyHomeTab } from '../my-home-tabs';
import type { SCREEN } from '../screen';

export type MyHomeRouteParams = {
  initialTab?: MyHomeTab;
  isDeepLink?: boolean;
};

type LocalArea = Extract<
  GetLocalMarketInsightsQuery['insightsArea'],
  { __typename: 'InsightsArea' }
>['localArea'];

/** A link or a sign-in has no records to pass on. */
type Placeholder = { isFromDeepLink: true };

export type LocalMarketStatsRouteParams = {
  insights?: LocalArea | Placeholder;
  property?: NonNullable<MyHomePropertyQuery['property']> | Placeholder;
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
  [SCREEN.LOCAL_MARKET_STATS]: LocalMarketStatsRouteParams | undefined;
  [SCREEN.MY_HOME_LISTING_CARD]: {
    listingId: string;
    featuredType?: string | null;
    uprn?: string;
    isDeepLink?: boolean;
  };
  [SCREEN.MY_HOME_LOCAL_ACTIVITY_MAP]: { uprn?: string } | undefined;
  [SCREEN.HOME_EQUITY]: { uprn: string };
  [SCREEN.EQUITY_CALCULATOR]: { uprn: string };
  [SCREEN.BUYER_DEMAND]: { uprn: string };
};
