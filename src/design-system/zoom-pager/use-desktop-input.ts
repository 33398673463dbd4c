import { useRef, type RefObject } from 'react';
import type { View } from 'react-native';

import { useShortcuts } from '@/platform/ui/keys';
import { useWheel } from '@/platform/ui/wheel';

import type { PagerMotion } from './use-pager-motion';

const KEY_ZOOM = 1.6;
const KEY_STEP = 120;
const WHEEL_ZOOM_RATE = 1 / 400;
const PINCH_ZOOM_RATE = 1 / 100;

/** A trackpad goes on scrolling after the fingers have left: only a pause starts another swipe. */
const SWIPE_PAUSE_MS = 150;
const SWIPE_DISTANCE = 40;

/** The wheel and the plus and minus keys zoom. Arrows and a sideways scroll do what one finger does. */
export function useDesktopInput(view: RefObject<View | null>, motion: PagerMotion, hasKeys: boolean) {
  const { frame, isZoomed, rest, zoomBy, moveBy, turnBy } = motion;
  const swipe = useRef({ lastAt: 0, distance: 0, hasTurned: false });

  function swipeBy(distance: number) {
    const now = performance.now();
    if (now - swipe.current.lastAt > SWIPE_PAUSE_MS)
      swipe.current = { lastAt: now, distance: 0, hasTurned: false };

    const { current } = swipe;
    current.lastAt = now;
    current.distance += distance;
    if (current.hasTurned || Math.abs(current.distance) < SWIPE_DISTANCE) return;
    current.hasTurned = true;
    turnBy(Math.sign(current.distance));
  }

  useWheel(view, ({ x, y, deltaX, deltaY, isPinch }) => {
    if (Math.abs(deltaY) >= Math.abs(deltaX)) {
      zoomBy(Math.exp(-deltaY * (isPinch ? PINCH_ZOOM_RATE : WHEEL_ZOOM_RATE)), { x, y }, false);
    } else if (isZoomed()) {
      moveBy({ x: -deltaX, y: 0 }, false);
    } else {
      swipeBy(deltaX);
    }
  });

  const zoom = (factor: number) => () => zoomBy(factor, { x: frame.width / 2, y: frame.height / 2 }, true);
  const step = (x: number, y: number) => () => {
    if (isZoomed()) moveBy({ x: -x * KEY_STEP, y: -y * KEY_STEP }, true);
    else turnBy(x);
  };

  useShortcuts(hasKeys, {
    ArrowLeft: step(-1, 0),
    ArrowRight: step(1, 0),
    ArrowUp: step(0, -1),
    ArrowDown: step(0, 1),
    '+': zoom(KEY_ZOOM),
    '=': zoom(KEY_ZOOM),
    '-': zoom(1 / KEY_ZOOM),
    '0': () => rest(true),
  });
}
