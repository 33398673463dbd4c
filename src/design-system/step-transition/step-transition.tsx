import { useLayoutEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { IS_ANDROID } from '@/platform/system/device';
import { noteContentChange } from '@/utils/second-tap';

const FILL = { flex: 1 };

type Props = {
  step: string;
  /** Takes all the height there is. */
  fill?: boolean;
  children: ReactNode;
};

/**
 * Draws the controls of each step anew, so that they ignore the second tap of a double tap on the step before. What a step
 * asks is a `Text` with `isReadNext`, for TalkBack.
 */
export function StepTransition({ step, fill = false, children }: Props) {
  // The header's Back is not drawn anew, though it may leave the form from this step on.
  useLayoutEffect(noteContentChange, [step]);

  return (
    // TalkBack would read all of the step again at each tick.
    <View aria-live={IS_ANDROID ? undefined : 'polite'} style={fill && FILL}>
      <View key={step} style={fill && FILL}>
        {children}
      </View>
    </View>
  );
}
