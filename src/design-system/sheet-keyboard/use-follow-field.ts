import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import type { FocusEvent } from 'react-native';

/**
 * The sheet library makes room for the keyboard only for a field that it knows of, and it knows only its own kind.
 * Returns a function that tells it the focused field or, called without an event, that there is none.
 */
export function useFollowField() {
  const { animatedKeyboardState } = useBottomSheetInternal();

  return useCallback(
    (event?: FocusEvent) =>
      animatedKeyboardState.set({ ...animatedKeyboardState.get(), target: event?.nativeEvent.target }),
    [animatedKeyboardState],
  );
}
