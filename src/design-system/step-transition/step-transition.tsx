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

/** Draws the controls of each step anew, so that they ignore the second tap of a double tap on the step before. */
export function StepTransition({ step, fill = false, children }: Props) {
  // The header's Back is not drawn anew, though it may leave the form from this step on.
  useLayoutEffect(noteContentChange, [step]);

  return (
    <View aria-live="polite" style={fill && FILL}>
      <View key={step} style={fill && FILL}>
        {children}
      </View>
    </View>
  );
}
