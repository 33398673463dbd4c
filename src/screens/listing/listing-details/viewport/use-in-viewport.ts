import { use, useEffect, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

import { ViewportContext } from './viewport';

/** Turns true for good once the view under `ref` has come within `threshold` points of the window. */
export function useInViewport({ threshold = 0 } = {}) {
  const ref = useRef<View>(null);
  const viewport = use(ViewportContext);
  const { height: windowHeight } = useWindowDimensions();
  const [isInView, setIsInView] = useState(false);

  useEffect(() => {
    if (isInView) return;

    const measure = () =>
      ref.current?.measureInWindow((_x, top, _width, height) => {
        // A view that is not laid out measures as a point in the window's corner.
        if (height > 0 && top + height >= -threshold && top <= windowHeight + threshold) setIsInView(true);
      });

    measure();
    return viewport?.subscribe(measure);
  }, [isInView, threshold, viewport, windowHeight]);

  return { ref, isInView };
}
