import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

export type ScrollToggleThreshold = { percent?: number; point?: number };

/** Scroll view inputs that switch scrolling off while the content fits. */
export function useAutoScroll(
  { percent = 0.92, point = 0 }: ScrollToggleThreshold = {},
  { onLayout, onContentSizeChange }: ScrollViewProps = {},
): ScrollViewProps {
  const [scrollEnabled, setScrollEnabled] = useState(true);
  const heights = useRef<{ frame?: number; content?: number }>({});

  function measure(change: typeof heights.current) {
    Object.assign(heights.current, change);
    const { frame, content } = heights.current;
    if (frame === undefined || content === undefined) return;
    setScrollEnabled(content >= (point ? frame - point : frame * percent));
  }

  return {
    scrollEnabled,
    onLayout: (event) => {
      measure({ frame: event.nativeEvent.layout.height });
      onLayout?.(event);
    },
    onContentSizeChange: (width, height) => {
      measure({ content: height });
      onContentSizeChange?.(width, height);
    },
  };
}
