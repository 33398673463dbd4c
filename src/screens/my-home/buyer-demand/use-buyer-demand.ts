import { skipToken } from '@apollo/client/react';
import { useState } from 'react';

import {
  EstimatePreferenceType,
  GET_PROPERTY_INSIGHTS_AND_MATCHED_AGENTS_QUERY,
  PERSONALISED_ESTIMATE_QUERY,
} from '@/graphql';
import { trackEvent } from '@/services/analytics';
import { useQuery } from '@/services/network';
import { getAddressLine } from '@/services/property';

import { getPriceBands, hasAnyBand, hasBandFailed, type BandKey } from '../price-bands';
import { makeTrackTabChangeEvent } from './events';
import { readBand } from './report';

/** The report of one home, for the price band that is selected. */
export function useBuyerDemand({ uprn }: { uprn: string }) {
  const [selectedBand, selectBand] = useState<BandKey>('currentPrice');

  // The bands lie around the preferred estimate, so the report waits for the preference.
  const preference = useQuery(PERSONALISED_ESTIMATE_QUERY, { variables: { uprn }, errorPolicy: 'all' });
  const isWaiting = preference.loading && !preference.data;
  const usePersonalisedEstimate =
    preference.data?.property?.estimatePreference?.estimatePreferenceType ===
    EstimatePreferenceType.Personalised;

  const { data, loading, refetch } = useQuery(
    GET_PROPERTY_INSIGHTS_AND_MATCHED_AGENTS_QUERY,
    isWaiting ? skipToken : { variables: { uprn, usePersonalisedEstimate }, errorPolicy: 'all' },
  );
  const insights = data?.property?.buyerDemandData?.insights;
  const { isUnavailable, hasFailed, ...figures } = readBand(insights?.[selectedBand]);
  const canRetry = hasFailed || hasBandFailed(data?.property, selectedBand);

  return {
    ...figures,
    loading: isWaiting || loading,
    /** Only after a failure of the selected band, or of the whole report. */
    retry: canRetry ? () => refetch().catch(() => undefined) : undefined,
    showNoDataState: !hasAnyBand(insights) || isUnavailable,
    address: getAddressLine(data?.property?.address) ?? '',
    priceBands: getPriceBands(insights, usePersonalisedEstimate ? 'Your estimate' : undefined),
    selectedBand,
    setSelectedBand(band: BandKey) {
      selectBand(band);
      trackEvent(makeTrackTabChangeEvent(band));
    },
  };
}
