/*
 * Builds the two cards about the user's own home: a reminder that the mortgage deal is ending, and
 * a change in the estimated value. Both return undefined when the figures they rest on are
 * missing, and both set the date by which the feed ranks them.
 */
import { getOwnedTrackedPropertyMarketGroup } from '@/features/property/mortgage-deal';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { EstimatePreferenceType, type MyHomeHistoryQuery, type PersonalisedEstimateQuery } from '@/graphql';

import { newestFirst } from './dates';
import type { NewsfeedCardModel } from './types';

const SWITCH_WINDOW_MONTHS = 6;

export function buildMortgageExpiryCard(
  { trackedProperty }: Pick<MyHomeProperty, 'trackedProperty'>,
  today = new Date(),
): NewsfeedCardModel<'mortgage_expiry'> | undefined {
  const equity = trackedProperty?.equity;
  if (!equity?.hasMortgage || !equity.mortgageEndDate || !equity.mortgageEndDateLastUpdated) return undefined;
  const { marketStatus, profileStatus } = getOwnedTrackedPropertyMarketGroup({ equity }, today);
  if (marketStatus === 'out_of_market') return undefined;

  const windowOpens = new Date(equity.mortgageEndDate);
  // A deal that ends on 15 September dates the card 15 March. For an unreadable end date `toJSON`
  // gives null where `toISOString` would throw, and the feed then leaves the card out.
  windowOpens.setUTCMonth(windowOpens.getUTCMonth() - SWITCH_WINDOW_MONTHS);
  return {
    type: 'mortgage_expiry',
    publishDate: windowOpens.toJSON(),
    mortgageEndDate: equity.mortgageEndDate,
    hasEnded: profileStatus === 'expired',
  };
}

export function buildValuationChangeCard(
  history: MyHomeHistoryQuery | undefined,
  personalised: PersonalisedEstimateQuery | undefined,
): NewsfeedCardModel<'valuation_change'> | undefined {
  const [latest, previous] = newestFirst(history?.property?.saleEstimates ?? [], ({ builtAt }) => builtAt);
  if (!latest || !previous?.currentPrice) return undefined;

  const { estimatePreference, latestPersonalisedEstimate: own } = personalised?.property ?? {};
  const isPreferred = estimatePreference?.estimatePreferenceType === EstimatePreferenceType.Personalised;
  // The owner's own estimate replaces the latest one only if it is preferred and has both a value
  // and a date.
  const chosen = isPreferred && own?.estimate && own.date ? own : undefined;
  const currentPrice = chosen?.estimate ?? latest.currentPrice;
  const publishDate = chosen?.date ?? (latest.ingestedAt || latest.builtAt);
  if (!currentPrice || !publishDate) return undefined;

  // From 300,000 to 270,000 the change is -30,000, which gives -10. A latest estimate without a
  // price counts as no change, which can matter only beside a chosen own estimate, where the
  // percentage is not shown.
  const change = (latest.currentPrice ?? previous.currentPrice) - previous.currentPrice;
  return {
    type: 'valuation_change',
    publishDate,
    currentPrice,
    percentageChange: Math.round((change / previous.currentPrice) * 1000) / 10,
    showPercentageChange: !chosen,
  };
}
