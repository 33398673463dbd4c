import type { ReactNode } from 'react';

import type { MyHomeProperty } from '@/features/property/vocabulary';
import { TAB_NAME, type MyHomeTab } from '@/navigation';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { MortgageAndEquity } from '../equity';
import { LocalAreaScene } from '../local-area';
import { NewsfeedScene, useNewsfeedCards, useNoDataReport } from '../newsfeed';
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

/** The tabs, in their order. `home` is missing while the home loads. */
export function useHomeTabs(home: MyHomeProperty | undefined): HomeTab[] {
  const isNewsfeedOn = useIsFlagOn(AmplitudeFlag.MY_HOME_NEWSFEED);
  const feed = useNewsfeedCards({ property: isNewsfeedOn ? home : undefined });
  useNoDataReport(feed, home?.uprn);

  const tabs: HomeTab[] = [
    {
      name: TAB_NAME.Feed,
      isAbsent: !isNewsfeedOn || !(feed.loading || feed.shouldShowFeed),
      renderScene: ({ property, onNavigateToSell }) => (
        <NewsfeedScene property={property} feed={feed} onNavigateToSell={onNavigateToSell} />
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
