import { useMemo, useState } from 'react';

import { Skeleton } from '@/design-system/skeleton';
import { radii } from '@/design-system/tokens';
import { BUYER_DEMAND_DATA_QUERY, HOME_DETAILS_QUERY, type HomeDetailsFragment } from '@/graphql';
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

const HEIGHT = 440;
const ROUNDED = { borderRadius: radii[500] };

type Props = {
  uprn: string;
  salesEstimateValue: number | null | undefined;
  shouldUsePersonalisedEstimate: boolean;
};

/** The owner is asked for details only where the server has none, and not where they have failed. */
export function BuyerDemandContainer(props: Props) {
  const variables = { uprn: props.uprn };
  // My Home has mostly brought them, and renews them.
  const { data, loading, refetch } = useQuery(HOME_DETAILS_QUERY, { variables, fetchPolicy: 'cache-first' });

  if (loading) return <Skeleton width="auto" height={HEIGHT} style={ROUNDED} />;
  if (!data) return <NoData onRetry={refetch} />;
  return <Demand {...props} propertyAttributes={data.property?.attributes} />;
}

type DemandProps = Props & { propertyAttributes: HomeDetailsFragment['attributes'] | undefined };

function Demand({
  uprn,
  propertyAttributes,
  salesEstimateValue,
  shouldUsePersonalisedEstimate,
}: DemandProps) {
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

  if (loading) return <Skeleton width="auto" height={HEIGHT} style={ROUNDED} />;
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
