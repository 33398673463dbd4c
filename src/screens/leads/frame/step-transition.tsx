import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

const DOUBLE_TAP_MS = 300;

/**
 * The next question appears under the finger that answered this one. It takes no presses for a moment,
 * or a double tap would answer it unread.
 */
export function StepTransition({ step, children }: { step: string; children: ReactNode }) {
  const [settledStep, setSettledStep] = useState(step);

  useEffect(() => {
    const timer = setTimeout(() => setSettledStep(step), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [step]);

  return (
    <View aria-live="polite" pointerEvents={step === settledStep ? 'auto' : 'box-only'}>
      <View key={step}>{children}</View>
    </View>
  );
}
