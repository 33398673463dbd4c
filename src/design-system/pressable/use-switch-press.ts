import { useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isAimedBefore } from '@/utils/second-tap';

/**
 * The press of a control that is on or off. The server may change its value at any time. A press right after that was
 * aimed at the old value, and is ignored, as it would undo the change.
 */
export function useSwitchPress(value: boolean, onValueChange: ((value: boolean) => void) | undefined) {
  const expected = useRef(value);
  const changedAt = useRef(-Infinity);

  useLayoutEffect(() => {
    if (value === expected.current) return;
    expected.current = value;
    changedAt.current = performance.now();
  }, [value]);

  return (event: GestureResponderEvent) => {
    if (isAimedBefore(event, changedAt.current)) return;
    expected.current = !value;
    onValueChange?.(!value);
  };
}
