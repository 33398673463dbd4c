import { AccessibilityInfo } from 'react-native';

/** A pressed control has gone by then, with its screen, and TalkBack has found another place. It breaks off speech for that. */
const SETTLED_AFTER = 1000;

/**
 * Lets TalkBack say what comes and goes by itself, one text after the other. Gives the way to call that off. Android may
 * swap two timers of the same length, so all texts share one.
 */
export function announceOnceSettled(...texts: (string | undefined)[]): () => void {
  const timer = setTimeout(() => {
    for (const text of texts) if (text) AccessibilityInfo.announceForAccessibility(text);
  }, SETTLED_AFTER);
  return () => clearTimeout(timer);
}
