import { use, useCallback, useEffect, useRef } from 'react';
import type { ViewToken } from 'react-native';

import { BASE_TAXONOMY } from '@/features/property/vocabulary';
import { trackEvent, useShownEvent } from '@/services/analytics';
import { IsTabOpenContext, useIsOnShow, useLatest } from '@/utils/hooks';

import type { CardType, NewsfeedCardModel } from './model/types';
import type { Newsfeed } from './use-newsfeed-cards';

const CARD_LABELS: Record<CardType, string> = {
  valuation_change: 'New home value estimate',
  buyer_demand: 'New buyer demand data',
  market_activity: 'Market activity snapshot',
  market_report: 'New local market report',
  mortgage_expiry: 'Mortgage switch window open',
  new_listing: 'New to market',
  recently_sold: 'Recently sold',
};

const NEWSFEED_MODULE_INTERACTION = {
  eventName: 'Module Interaction',
  eventAction: 'click',
  eventCategory: 'myhome_feed',
} as const;

const IN_BODY = { ...BASE_TAXONOMY, position: 'body' };
const VIEWABILITY = { minimumViewTime: 500, viewAreaCoveragePercentThreshold: 50 };

export function trackCardPress(type: CardType, uprn: string): void {
  trackEvent({ ...NEWSFEED_MODULE_INTERACTION, eventLabel: CARD_LABELS[type], uprn, taxonomy: IN_BODY });
}

function trackNewsfeedImpression(type: CardType, index: number, uprn: string): void {
  trackEvent({
    eventName: 'Module Shown',
    eventAction: 'myhome_feed_item_shown',
    eventCategory: 'myhome_feed',
    eventLabel: CARD_LABELS[type],
    uprn,
    taxonomy: { ...IN_BODY, index },
  });
}

/** Call it outside the feed's scene, which is no longer rendered once the feed has too few cards. */
export function useNoDataReport(
  { loading, error, shouldShowFeed }: Newsfeed,
  uprn: string | undefined,
): void {
  const hasNoData = !loading && !error && !shouldShowFeed;

  const event = { eventName: 'Newsfeed No Data' as const, uprn, taxonomy: BASE_TAXONOMY };
  useShownEvent(hasNoData ? event : undefined, uprn);
}

/** One page view for each visit of the tab, as soon as the feed has loaded. */
export function useFeedPageView({ cards, loading, error }: Newsfeed): void {
  const isVisited = useIsOnShow();
  const isSent = useRef(false);

  useEffect(() => {
    if (!isVisited) isSent.current = false;
    if (!isVisited || loading || error || isSent.current) return;
    isSent.current = true;
    trackEvent({
      eventName: 'Viewed Page',
      taxonomy: {
        eventName: 'viewed_page',
        site_section: 'my_home',
        screen: 'myHomeFeed',
        activity: 'my_home_feed',
        feed_content_count: cards.length,
      },
    });
  }, [cards.length, error, isVisited, loading]);
}

/** The list's props that report each position once for each time that the tab is chosen. */
export function useImpressions(uprn: string) {
  const isOnShow = useIsOnShow();
  const isTabOpen = use(IsTabOpenContext);
  const latest = useLatest({ uprn, isOnShow });
  const inView = useRef<ViewToken<NewsfeedCardModel>[]>([]);
  const reported = useRef(new Set<number>());

  const report = useCallback(() => {
    if (!latest.current.isOnShow) return;
    for (const { item, index } of inView.current) {
      if (index === null || reported.current.has(index)) continue;
      reported.current.add(index);
      trackNewsfeedImpression(item.type, index, latest.current.uprn);
    }
  }, [latest]);

  useEffect(() => {
    if (isTabOpen) reported.current.clear();
  }, [isTabOpen]);

  // The list stays mounted out of sight, so it has no change to tell of when it comes back.
  useEffect(() => {
    if (!isOnShow) return;
    const timer = setTimeout(report, VIEWABILITY.minimumViewTime);
    return () => clearTimeout(timer);
  }, [isOnShow, report]);

  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<NewsfeedCardModel>[] }) => {
      inView.current = viewableItems;
      report();
    },
    [report],
  );

  return { viewabilityConfig: VIEWABILITY, onViewableItemsChanged };
}
