import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

import type { PagerMotion } from './use-pager-motion';
import { getTurn } from './zoom-geometry';

const DOUBLE_TAP_SCALE = 2.5;

/** The first and the last page follow a finger only by this much. */
const END_RESISTANCE = 0.3;

/** One finger turns the page, or moves the picture while it is zoomed. Two fingers and a double tap zoom. */
export function usePagerGesture(motion: PagerMotion) {
  const isPaging = useSharedValue(false);

  return useMemo(() => {
    const { count, frame, position, isZoomed, rest, zoomBy, moveBy, fling, turnBy } = motion;

    const pan = Gesture.Pan()
      .minDistance(8)
      .averageTouches(true)
      .onStart(({ numberOfPointers }) => {
        isPaging.set(numberOfPointers === 1 && !isZoomed());
      })
      .onChange(({ changeX, changeY }) => {
        if (isPaging.get()) {
          const isPastEnd = position.get() < 0 || position.get() > count - 1;
          position.set(position.get() - (changeX / frame.width) * (isPastEnd ? END_RESISTANCE : 1));
        } else if (isZoomed()) {
          moveBy({ x: changeX, y: changeY }, false);
        }
      })
      .onEnd(({ translationX, velocityX, velocityY }, isReleased) => {
        if (isPaging.get()) turnBy(isReleased ? getTurn(translationX, velocityX, frame.width) : 0);
        else if (isZoomed()) fling({ x: velocityX, y: velocityY });
      });

    const pinch = Gesture.Pinch()
      .onStart(() => {
        isPaging.set(false);
        turnBy(0);
      })
      .onChange(({ scaleChange, focalX, focalY }) => {
        zoomBy(scaleChange, { x: focalX, y: focalY }, false);
      })
      .onEnd(() => {
        if (!isZoomed()) rest(true);
      });

    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .maxDelay(300)
      .onEnd(({ x, y }) => {
        if (isZoomed()) rest(true);
        else zoomBy(DOUBLE_TAP_SCALE, { x, y }, true);
      });

    return Gesture.Race(Gesture.Simultaneous(pan, pinch), doubleTap);
  }, [motion, isPaging]);
}
