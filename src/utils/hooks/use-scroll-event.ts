import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Follows a scroll view's offset. Every movement redraws the caller, so keep the caller small. */
export function useScrollEvent() {
  const [contentOffset, setContentOffset] = useState({ x: 0, y: 0 });

  const handleScroll = useCallback((event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x, y } = event.nativeEvent.contentOffset;
    setContentOffset({ x, y });
  }, []);

  return { handleScroll, contentOffset };
}
