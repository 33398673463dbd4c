import type { RefCallback } from 'react';
import { AccessibilityInfo, Keyboard, type HostInstance } from 'react-native';

import { TAP } from '@/utils/second-tap';

/**
 * Until a new view has been laid out and scrolled to, as TalkBack can't go to what is out of sight. It looks for a place by
 * itself 150 ms after the pressed control has gone.
 */
export const LAYOUT_TIME = 100;

/**
 * For how long TalkBack may ignore where it is sent, after a link or push has brought the app to the front, or the
 * keyboard has closed.
 */
export const WINDOW_TIME = 600;

let keyboardClosedAt = -Infinity;
Keyboard.addListener('keyboardDidHide', () => {
  keyboardClosedAt = performance.now();
});

/** For how much longer TalkBack may ignore where it is sent, as the keyboard has just closed. Negative once that is over. */
export const getWaitAfterKeyboard = (): number => keyboardClosedAt + WINDOW_TIME - performance.now();

/** How long to wait for what a press has brought. An open keyboard is closed by that press, and TalkBack deaf meanwhile. */
export const getLeadTime = (): number => (Keyboard.isVisible() ? WINDOW_TIME : LAYOUT_TIME);

export const sendReaderTo = (view: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

const leadAfter =
  (delay: number): RefCallback<HostInstance> =>
  (view) => {
    if (!view) return undefined;
    const wait = Math.max(delay, getLeadTime(), getWaitAfterKeyboard());
    const timer = setTimeout(() => sendReaderTo(view), wait);
    return () => clearTimeout(timer);
  };

/** As the `ref` of a view, takes TalkBack there once it has come. */
export const leadReaderTo = leadAfter(LAYOUT_TIME);

/** The same for the text that heads a sheet, which has to come up first. */
export const leadReaderIntoSheet = leadAfter(LAYOUT_TIME + TAP.SHEET_RISE);
