import { use, useEffect, useRef } from 'react';
import { useWindowDimensions, type View } from 'react-native';

import { useKeptState } from '@/utils/hooks';

import { ViewportContext } from './viewport';

type Options = {
  threshold?: number;
  /** A name under which the answer is kept while the page unmounts the view. */
  keptAs?: string;
};

/** Turns true for good once the view under `ref` has come within `threshold` points of the window. */
export function useInViewport({ threshold = 0, keptAs }: Options = {}) {
  const ref = useRef<View>(null);
  const viewport = use(ViewportContext);
  const { height: windowHeight } = useWindowDimensions();
  const [isInView, setIsInView] = useKeptState(keptAs, false);

  useEffect(() => {
    if (isInView) return;

    const measure = () =>
      ref.current?.measureInWindow((_x, top, _width, height) => {
        // A view that is not laid out measures as a point in the window's corner.
        if (height > 0 && top + height >= -threshold && top <= windowHeight + threshold) setIsInView(true);
      });

    measure();
    return viewport?.subscribe(measure);
  }, [isInView, setIsInView, threshold, viewport, windowHeight]);

  return { ref, isInView };
}
