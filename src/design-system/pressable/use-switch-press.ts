import { useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isOvertaken } from '@/utils/second-tap';

/**
 * The press of a control that is on or off. Its value may change by itself, when the server says what another device has
 * done. A finger that was on its way to the old value would undo that, so for a moment it does not count.
 */
export function useSwitchPress(value: boolean, onValueChange: ((value: boolean) => void) | undefined) {
  const expected = useRef(value);
  const changedAt = useRef(0);

  useLayoutEffect(() => {
    if (value === expected.current) return;
    expected.current = value;
    changedAt.current = Date.now();
  }, [value]);

  return (event: GestureResponderEvent) => {
    if (isOvertaken(event, changedAt.current)) return;
    expected.current = !value;
    onValueChange?.(!value);
  };
}
