import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { StorageKeys, useStoredString } from '@/storage';
import { useLatest } from '@/utils/hooks';

import type { AnalyticsEvent, EventName, Exactly } from './analytics-event';
import { trackEvent } from './track-event';

/** False holds the event back until the screen has what it reports. */
type Readiness = { ready?: boolean };

/** Sends the event each time the screen gains focus; a change of its contents sends nothing. */
export function useAnalytics<Name extends EventName, Given>(
  pageView: (AnalyticsEvent<Name> & Exactly<Name, Given> & Readiness) | undefined,
): void {
  const [anonymousId] = useStoredString(StorageKeys.PERSISTED_ANONYMOUS_ID);
  const isReady = Boolean(anonymousId && pageView && (pageView.ready ?? true));

  const latest = useLatest(pageView);

  useFocusEffect(
    useCallback(() => {
      if (!isReady || !latest.current) return;
      const { ready: _ready, ...event } = latest.current;
      trackEvent(event);
    }, [isReady, latest]),
  );
}
