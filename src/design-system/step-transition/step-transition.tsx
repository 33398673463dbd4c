import { useLayoutEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { noteContentChange } from '@/utils/second-tap';

const FILL = { flex: 1 };

type Props = {
  step: string;
  /** Takes all the height there is. */
  fill?: boolean;
  children: ReactNode;
};

/** The next question appears under the finger that answered this one. */
export function StepTransition({ step, fill = false, children }: Props) {
  // The header's way back stands outside, and may now lead out of the questions.
  useLayoutEffect(noteContentChange, [step]);

  return (
    <View aria-live="polite" style={fill && FILL}>
      <View key={step} style={fill && FILL}>
        {children}
      </View>
    </View>
  );
}
