import { useMemo, useState } from 'react';

import { Skeleton } from '@/design-system/skeleton';
import { radii } from '@/design-system/tokens';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { BUYER_DEMAND_DATA_QUERY } from '@/graphql';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent, useShownEvent } from '@/services/analytics';
import { useQuery } from '@/services/network';

import { hasBandFailed, type BandKey } from '../../price-bands';
import { BuyerDemand } from './buyer-demand';
import { getDemandFigures } from './demand-figures';
import {
  makeTrackSearchDataEvent,
  makeTrackTabChangeEvent,
  PROPERTY_ATTRIBUTES_MISSING_EVENT,
  VIEW_FULL_REPORT_EVENT,
} from './events';
import { MissingAttributes, NoData } from './other-faces';

const ROUNDED = { borderRadius: radii[500] };

type Props = {
  uprn: string;
  propertyAttributes: MyHomeProperty['attributes'];
  salesEstimateValue: number | null | undefined;
  shouldUsePersonalisedEstimate: boolean;
};

export function BuyerDemandContainer(props: Props) {
  const { uprn, propertyAttributes, salesEstimateValue, shouldUsePersonalisedEstimate } = props;
  const navigation = useAppNavigation();
  const [selectedTab, setSelectedTab] = useState<BandKey>('currentPrice');
  const { data, loading, refetch } = useQuery(BUYER_DEMAND_DATA_QUERY, {
    variables: { uprn, usePersonalisedEstimate: shouldUsePersonalisedEstimate },
    errorPolicy: 'all',
  });

  const figures = getDemandFigures(data?.property?.buyerDemandData, selectedTab);
  const { past30DayImpressionsPerListings, liveListingDetails, priceRangeLabel, isMissingBuyerDemandData } =
    figures;
  const propertyType = propertyAttributes?.propertyType || propertyAttributes?.userSubmitted?.propertyType;
  const bedrooms = propertyAttributes?.bedrooms || propertyAttributes?.userSubmitted?.bedrooms;

  // A new object for new figures, even if it says the same: by its identity the event is sent again.
  const event = useMemo(() => {
    const searchData = {
      past30DayImpressionsPerListings,
      liveListingDetails,
      priceRangeLabel,
      isMissingBuyerDemandData,
    };
    return propertyType && bedrooms
      ? makeTrackSearchDataEvent(searchData)
      : { ...PROPERTY_ATTRIBUTES_MISSING_EVENT };
  }, [
    bedrooms,
    isMissingBuyerDemandData,
    liveListingDetails,
    past30DayImpressionsPerListings,
    priceRangeLabel,
    propertyType,
  ]);
  useShownEvent(event, event);

  if (loading) return <Skeleton width="auto" height={440} style={ROUNDED} />;
  // A failure must not read as "nobody searches for a home like yours".
  const onRetry = hasBandFailed(data?.property, selectedTab) ? refetch : undefined;
  const hasDetails = propertyType && bedrooms;
  if (isMissingBuyerDemandData && (!salesEstimateValue || (hasDetails && onRetry))) {
    return <NoData onRetry={onRetry} />;
  }
  if (!hasDetails) return <MissingAttributes uprn={uprn} />;

  return (
    <BuyerDemand
      figures={figures}
      selectedTab={selectedTab}
      onRetry={onRetry}
      onTabChange={(band) => {
        setSelectedTab(band);
        trackEvent(makeTrackTabChangeEvent(band));
      }}
      onViewFullReport={() => {
        trackEvent(VIEW_FULL_REPORT_EVENT);
        navigation.navigate(SCREEN.BUYER_DEMAND, { uprn });
      }}
    />
  );
}
