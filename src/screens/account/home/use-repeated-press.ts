import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Gives a press handler that acts on every `count`th press. Leaving the screen starts the count afresh. */
export function useRepeatedPress(count: number, action: () => void) {
  const presses = useRef(0);
  useFocusEffect(
    useCallback(() => {
      presses.current = 0;
    }, []),
  );
  return () => {
    presses.current += 1;
    if (presses.current % count === 0) action();
  };
}
