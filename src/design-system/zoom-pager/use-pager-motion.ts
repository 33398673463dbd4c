import { useMemo } from 'react';
import { Easing, useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AT_REST, clamp, getReach, zoomAround, type Point, type Size, type Zoom } from './zoom-geometry';

const GLIDE = { duration: 240, easing: Easing.out(Easing.cubic) };

/** Less than this is what was left over from zooming out, and must not block paging. */
const LEAST_ZOOM = 1.1;

type Options = {
  count: number;
  initialIndex: number;
  maxScale: number;
  frame: Size;
  /** Has to stay the same function. */
  onTurn: (index: number) => void;
};

export type PagerMotion = ReturnType<typeof usePagerMotion>;

/** Where the pages stand, and the moves that fingers, wheel and keys share. They can run on the UI thread. */
export function usePagerMotion({ count, initialIndex, maxScale, frame, onTurn }: Options) {
  const index = useSharedValue(initialIndex);
  // Counted in pages, so that it still holds after a rotation.
  const position = useSharedValue(initialIndex);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const aspectRatios = useSharedValue<Record<number, number>>({});

  return useMemo(() => {
    const reachAt = (atScale: number) => {
      'worklet';
      return getReach(frame, aspectRatios.get()[index.get()], atScale);
    };

    const show = (zoom: Zoom, isAnimated: boolean) => {
      'worklet';
      const reach = reachAt(zoom.scale);
      const toX = clamp(zoom.x, -reach.x, reach.x);
      const toY = clamp(zoom.y, -reach.y, reach.y);
      scale.set(isAnimated ? withTiming(zoom.scale, GLIDE) : zoom.scale);
      x.set(isAnimated ? withTiming(toX, GLIDE) : toX);
      y.set(isAnimated ? withTiming(toY, GLIDE) : toY);
    };

    return {
      count,
      frame,
      index,
      position,
      scale,
      x,
      y,
      aspectRatios,

      isZoomed: () => {
        'worklet';
        return scale.get() >= LEAST_ZOOM;
      },

      rest: (isAnimated: boolean) => {
        'worklet';
        show(AT_REST, isAnimated);
      },

      zoomBy: (factor: number, focus: Point, isAnimated: boolean) => {
        'worklet';
        const zoom = { scale: scale.get(), x: x.get(), y: y.get() };
        show(zoomAround(zoom, clamp(zoom.scale * factor, 1, maxScale), focus, frame), isAnimated);
      },

      moveBy: (by: Point, isAnimated: boolean) => {
        'worklet';
        show({ scale: scale.get(), x: x.get() + by.x, y: y.get() + by.y }, isAnimated);
      },

      fling: (speed: Point) => {
        'worklet';
        const reach = reachAt(scale.get());
        if (reach.x > 0) x.set(withDecay({ velocity: speed.x, clamp: [-reach.x, reach.x] }));
        if (reach.y > 0) y.set(withDecay({ velocity: speed.y, clamp: [-reach.y, reach.y] }));
      },

      /** By 0 it brings a dragged page back. */
      turnBy: (pages: number) => {
        'worklet';
        const next = clamp(index.get() + pages, 0, count - 1);
        position.set(withTiming(next, GLIDE));
        if (next === index.get()) return;
        show(AT_REST, false);
        index.set(next);
        scheduleOnRN(onTurn, next);
      },
    };
  }, [aspectRatios, count, frame, index, maxScale, onTurn, position, scale, x, y]);
}
