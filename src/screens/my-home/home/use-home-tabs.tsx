import type { ReactNode } from 'react';

import { TAB_NAME, type MyHomeProperty, type TabName } from '@/features/property/vocabulary';

import { SellScene } from '../sell';

export type SceneInputs = {
  property: MyHomeProperty;
  isActive: boolean;
  /** Shows the Sell tab, scrolled to its estimates. */
  onNavigateToSell: () => void;
  scrollTrigger: number;
  onScrollConsumed: () => void;
};

export type HomeTab = {
  name: TabName;
  /** A scene scrolls in a `TabScrollView` or a `TabList`. It is mounted anew for each home. */
  renderScene: (inputs: SceneInputs) => ReactNode;
  /** Whoever is on a tab that turns absent lands on Sell for good, so one that is still loading is not absent. */
  isAbsent?: boolean;
};

/** The tabs, in their order. `_property` is missing while the home loads. */
export function useHomeTabs(_property: MyHomeProperty | undefined): HomeTab[] {
  const tabs: HomeTab[] = [
    {
      name: TAB_NAME.Sell,
      renderScene: ({ property, scrollTrigger, onScrollConsumed }) => (
        <SellScene property={property} scrollTrigger={scrollTrigger} onScrollConsumed={onScrollConsumed} />
      ),
    },
  ];

  return tabs.filter(({ isAbsent }) => !isAbsent);
}
