import type { RefCallback } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

import { TAP } from '@/utils/second-tap';

/**
 * Until a new view has been laid out and scrolled to, as TalkBack can't go to what is out of sight. It looks for a place by
 * itself 150 ms after the pressed control has gone.
 */
export const LAYOUT_TIME = 100;

const leadAfter =
  (delay: number): RefCallback<HostInstance> =>
  (view) => {
    if (!view) return undefined;
    const timer = setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'), delay);
    return () => clearTimeout(timer);
  };

/** As the `ref` of a view, takes TalkBack there once it has come. */
export const leadReaderTo = leadAfter(LAYOUT_TIME);

/** The same for the text that heads a sheet, which has to come up first. */
export const leadReaderIntoSheet = leadAfter(LAYOUT_TIME + TAP.SHEET_RISE);
