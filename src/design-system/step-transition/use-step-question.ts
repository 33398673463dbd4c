import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets TalkBack say what a new step asks. A browser reads the step by itself. */
export function useStepQuestion(question: string): void {
  useEffect(() => AccessibilityInfo.announceForAccessibility(question), [question]);
}
