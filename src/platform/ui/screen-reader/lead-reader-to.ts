import type { RefCallback } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/**
 * Until a new view has been laid out and scrolled to, as TalkBack can't go to what is out of sight. It looks for a place by
 * itself 150 ms after the pressed control has gone.
 */
const LAYOUT_TIME = 100;

/** As the `ref` of a view, takes TalkBack there once it has come. */
export const leadReaderTo: RefCallback<HostInstance> = (view) => {
  if (!view) return undefined;
  const timer = setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'), LAYOUT_TIME);
  return () => clearTimeout(timer);
};
