import { useState, type ReactNode } from 'react';

import type { MyHomeProperty } from '@/features/property/vocabulary';
import { TAB_NAME, type MyHomeTab } from '@/navigation';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { useIsOnShow } from '@/utils/hooks';

import { MortgageAndEquity } from '../equity';
import { LocalAreaScene } from '../local-area';
import { NewsfeedScene, useNewsfeedCards, useNoDataReport, type Newsfeed } from '../newsfeed';
import { SellScene } from '../sell';

type SceneInputs = {
  property: MyHomeProperty;
  /** Shows the Sell tab, scrolled to its estimates. */
  onNavigateToSell: () => void;
  scrollTrigger: number;
  onScrollConsumed: () => void;
};

type HomeTab = {
  name: MyHomeTab;
  /** A scene scrolls in a `TabScrollView` or a `TabList`. It is mounted anew for each home. */
  renderScene: (inputs: SceneInputs) => ReactNode;
  /** False while the tab still loads: if the open tab turns absent, Sell takes its place for good. */
  isAbsent?: boolean;
};

/**
 * Whether the home has a feed: undefined until its questions have been answered. After that it only changes out of sight,
 * or the tabs would move under the user's finger.
 */
function useHasFeed({ loading, shouldShowFeed }: Newsfeed, uprn: string | undefined): boolean | undefined {
  const isOnShow = useIsOnShow();
  const [held, setHeld] = useState<{ uprn?: string; hasFeed?: boolean }>({});
  const hasFeed = held.uprn === uprn ? held.hasFeed : undefined;
  const mayChange = hasFeed === undefined || !isOnShow;
  if (mayChange && !loading && hasFeed !== shouldShowFeed) setHeld({ uprn, hasFeed: shouldShowFeed });
  return hasFeed;
}

/** The tabs, in their order. `home` is missing while the home loads. */
export function useHomeTabs(home: MyHomeProperty | undefined): HomeTab[] {
  const isNewsfeedOn = useIsFlagOn(AmplitudeFlag.MY_HOME_NEWSFEED);
  const feed = useNewsfeedCards({ property: isNewsfeedOn ? home : undefined });
  const hasFeed = useHasFeed(feed, home?.uprn);
  useNoDataReport(feed, home?.uprn);

  const tabs: HomeTab[] = [
    {
      name: TAB_NAME.Feed,
      isAbsent: !isNewsfeedOn || hasFeed === false,
      renderScene: ({ property, onNavigateToSell }) => (
        <NewsfeedScene
          property={property}
          feed={{ ...feed, loading: hasFeed === undefined }}
          onNavigateToSell={onNavigateToSell}
        />
      ),
    },
    {
      name: TAB_NAME.Sell,
      renderScene: ({ property, scrollTrigger, onScrollConsumed }) => (
        <SellScene property={property} scrollTrigger={scrollTrigger} onScrollConsumed={onScrollConsumed} />
      ),
    },
    {
      name: TAB_NAME.Mortgage_Equity,
      renderScene: ({ property }) => <MortgageAndEquity property={property} />,
    },
    { name: TAB_NAME.LocalArea, renderScene: ({ property }) => <LocalAreaScene property={property} /> },
  ];

  return tabs.filter(({ isAbsent }) => !isAbsent);
}
