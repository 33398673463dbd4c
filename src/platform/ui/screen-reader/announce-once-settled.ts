import { AccessibilityInfo } from 'react-native';

/** A pressed control has gone by then, with its screen, and TalkBack has found another place. It breaks off speech for that. */
const SETTLED_AFTER = 1000;

/** Lets TalkBack say what comes and goes by itself. Gives the way to call that off. */
export function announceOnceSettled(text: string): () => void {
  const timer = setTimeout(() => AccessibilityInfo.announceForAccessibility(text), SETTLED_AFTER);
  return () => clearTimeout(timer);
}
