import { use, useEffect, useRef } from 'react';

import { useIsOnShow, useLatest } from '@/utils/hooks';

import type { AnalyticsEvent, EventName, Exactly } from './analytics-event';
import type { EventRecord } from './event-table';
import { ShownOnceContext } from './shown-once';
import { trackEvent } from './track-event';

/**
 * Reports that something is shown, once it can be seen: not under another screen, nor in a closed tab. Once for
 * as long as it is mounted, and again for another `occasion`, such as the next step. Without an event nothing is
 * shown, and the next one is a new showing.
 */
export function useShownEvent<Name extends EventName, Given>(
  event: (AnalyticsEvent<Name> & Exactly<Name, Given>) | undefined,
  occasion?: unknown,
): void {
  const isOnShow = useIsOnShow();
  const latest = useLatest(event);
  const sentFor = useRef<{ occasion: unknown }>(undefined);
  const isShown = event !== undefined;
  const shownBefore = use(ShownOnceContext);

  useEffect(() => {
    if (!isShown) sentFor.current = undefined;
    if (!isOnShow || !latest.current) return;
    if (sentFor.current && Object.is(sentFor.current.occasion, occasion)) return;
    sentFor.current = { occasion };

    const { eventName, eventLabel }: EventRecord = latest.current;
    const name = `${eventName} ${eventLabel}`;
    if (shownBefore?.has(name)) return;
    shownBefore?.add(name);
    trackEvent(latest.current);
  }, [isOnShow, isShown, latest, occasion, shownBefore]);
}
