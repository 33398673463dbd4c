import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useSheetManager } from '@/design-system/sheet';
import { useTooltipContext } from '@/design-system/tooltip';
import { PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID } from '@/features/property/sheets';
import type { PropertyFragment } from '@/graphql';
import { announceOnceSettled } from '@/platform/ui/screen-reader';
import { trackEvent } from '@/services/analytics';
import { useFetchUser } from '@/services/current-user';
import { useProperty } from '@/services/property';
import { DynamicStorageKeys, getItem, setItem } from '@/storage';

import { getTrackingState, openConsentScreen, OPT_IN_TOOLTIP_ID } from '../card/tracking-state';
import { DETAILS_TAXONOMY } from '../taxonomies';
import { PDP_TABS, type EstimateType } from './estimates';

const { screen, activity } = DETAILS_TAXONOMY;

/** Asks once for each tracked property. It waits for the focus: behind the consent screen a save may yet fail. */
function useRelationshipPrompt(property: PropertyFragment | undefined) {
  const { showSheet } = useSheetManager();

  useFocusEffect(
    useCallback(() => {
      if (!property?.uprn || !property.trackedProperty?.isTracked || property.trackedProperty.relationship)
        return;
      const key = DynamicStorageKeys.hasSeenRelationshipPrompt(property.uprn);
      if (getItem(key)) return;

      setItem(key, true);
      showSheet(PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID, {
        payload: { property, relationship: null, analytics: { position: 'body', activity, screen } },
      });
    }, [property, showSheet]),
  );
}

/** What the page and the map's drawer both do about the property that they show. */
export function usePropertyDetails(uprn: string) {
  const { data, loading, refetch } = useProperty({ uprn });
  const property = data?.property ?? undefined;
  const isSignedIn = useFetchUser().userResponse?.user.loggedIn ?? false;
  const [estimateType, setEstimateType] = useState<EstimateType>(PDP_TABS[0].value);

  // A failure comes back through the query, and leaving the page aborts the request: neither is a crash.
  const reload = useCallback(() => void refetch().catch(() => undefined), [refetch]);

  useEffect(() => {
    // The cached record may know nothing of this user's tracking.
    if (isSignedIn) reload();
    return announceOnceSettled('Property details screen');
  }, [isSignedIn, reload]);

  useRelationshipPrompt(property);

  function onTabChange(type: string) {
    const tab = PDP_TABS.find(({ value }) => value === type) ?? PDP_TABS[0];
    setEstimateType(tab.value);
    trackEvent({
      eventName: tab.eventName,
      uprn,
      taxonomy: { screen: tab.screen, activity, position: 'body' },
    });
  }

  return { property, loading, reload, estimateTabs: { estimateType, onTabChange } };
}

/** The press on "Track" and, once the property is tracked, on its alerts button. */
export function useConsentPress(property: PropertyFragment) {
  const { dismissTooltip } = useTooltipContext();

  return () => {
    const taxonomy = { ...DETAILS_TAXONOMY, position: 'body' };
    if (!getTrackingState(property).isTracked) {
      trackEvent({ eventName: 'Click Track Property', uprn: property.uprn, taxonomy });
    }
    dismissTooltip(OPT_IN_TOOLTIP_ID);
    openConsentScreen(property, taxonomy);
  };
}
