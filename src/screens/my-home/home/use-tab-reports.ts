import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import { TAB_TAXONOMY, type MyHomeProperty } from '@/features/property/vocabulary';
import { TAB_NAME, type MyHomeTab } from '@/navigation';
import { trackEvent, useShownEvent } from '@/services/analytics';
import { useLatest } from '@/utils/hooks';

const SETTLING_MS = 300;

function describeTab(tab: MyHomeTab, { address }: MyHomeProperty): string | undefined {
  switch (tab) {
    case TAB_NAME.Feed:
      return 'This tab displays the latest updates and market news for your home';
    case TAB_NAME.Sell:
      return `This tab displays estimate property prices for ${address?.fullAddress ?? 'your home'}`;
    case TAB_NAME.LocalArea:
      return `This tab displays information on the local market around the ${address?.postcode ?? 'local'} area as well as properties currently for sale and previously sold`;
    case TAB_NAME.Mortgage_Equity:
      return undefined;
  }
}

function announceAccessibility(tab: MyHomeTab, property: MyHomeProperty | undefined): void {
  const sentence = property && describeTab(tab, property);
  if (sentence) AccessibilityInfo.announceForAccessibility(sentence);
}

function getPageView(tab: MyHomeTab) {
  const taxonomy = TAB_TAXONOMY[tab];
  return taxonomy && { eventName: 'Viewed Page' as const, taxonomy };
}

/** Sends a page view for each new home, and for each tab on which the user stays, which is also announced. */
export function useTabReports(tab: MyHomeTab, property: MyHomeProperty | undefined): void {
  const latest = useLatest({ tab, property });
  const lastTab = useRef(tab);
  const uprn = property?.uprn;

  // Its page view names the tab that was open when the home came.
  const [opening, setOpening] = useState({ uprn, tab });
  if (opening.uprn !== uprn) setOpening({ uprn, tab });
  useShownEvent(opening.uprn ? getPageView(opening.tab) : undefined, opening.uprn);

  useEffect(() => {
    if (lastTab.current === tab) return;
    lastTab.current = tab;
    const timer = setTimeout(() => {
      announceAccessibility(tab, latest.current.property);
      const pageView = getPageView(tab);
      if (pageView) trackEvent(pageView);
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [latest, tab]);
}
