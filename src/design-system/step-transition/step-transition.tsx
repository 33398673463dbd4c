import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { guardSecondTap } from '@/utils/second-tap';

const DOUBLE_TAP_MS = 300;
/** Whoever knows the questions goes on, or back, at this pace. */
const STEP_MS = 500;
const FILL = { flex: 1 };

type Props = {
  step: string;
  /** Takes all the height there is. */
  fill?: boolean;
  children: ReactNode;
};

/**
 * The next question appears under the finger that answered this one. It takes no presses for a moment,
 * or a double tap would answer it unread.
 */
export function StepTransition({ step, fill = false, children }: Props) {
  const [settledStep, setSettledStep] = useState(step);

  // The header's way back stands outside, and may now lead out of the questions.
  useLayoutEffect(() => guardSecondTap(STEP_MS), [step]);

  useEffect(() => {
    const timer = setTimeout(() => setSettledStep(step), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [step]);

  return (
    <View aria-live="polite" pointerEvents={step === settledStep ? 'auto' : 'box-only'} style={fill && FILL}>
      <View key={step} style={fill && FILL}>
        {children}
      </View>
    </View>
  );
}
