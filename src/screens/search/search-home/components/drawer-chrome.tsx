/*
 * Draws the parts of the bottom sheet that change with its height: the handle, the background, and
 * what keeps its content clear of the status bar. They all read the sheet's animated position,
 * which is its distance from the top and shrinks as the sheet rises. The styles follow that shared
 * value without a React render, so they keep up with a drag.
 */
import type { BottomSheetBackgroundProps, BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { radii } from '@/design-system/tokens';

import { useBlendLine, useIsAbove } from '../drawer-position';
import { Grip, surfaceStyles } from './sheet-surface';

/**
 * An upper limit and not the height itself: the grip sets that, and the limit gives the folding a
 * number to start from.
 */
const HANDLE_MAX_HEIGHT = 40;
const CORNER_RADIUS = radii[600];

export function DrawerHandle({ animatedPosition }: BottomSheetHandleProps) {
  const isBlended = useIsAbove(animatedPosition, useBlendLine());
  const folding = useAnimatedStyle(() => ({
    opacity: withTiming(isBlended.get() ? 0 : 1),
    maxHeight: withTiming(isBlended.get() ? 0 : HANDLE_MAX_HEIGHT),
  }));

  return (
    <Animated.View style={[styles.handle, folding]}>
      <Grip />
    </Animated.View>
  );
}

export function AnimatedBackground({ animatedPosition, pointerEvents }: BottomSheetBackgroundProps) {
  const isAtTop = useIsAbove(animatedPosition, useSafeAreaInsets().top);
  const corners = useAnimatedStyle(() => ({
    borderTopLeftRadius: withTiming(isAtTop.get() ? 0 : CORNER_RADIUS),
    borderTopRightRadius: withTiming(isAtTop.get() ? 0 : CORNER_RADIUS),
  }));

  return (
    <Animated.View
      pointerEvents={pointerEvents}
      style={[surfaceStyles.surface, styles.background, corners]}
    />
  );
}

type PositionProps = { animatedPosition: SharedValue<number> };

/** As high as the part of the sheet that has slid under the status bar, so that the content stops short of it. */
export function StatusBarRoom({ animatedPosition }: PositionProps) {
  const { top } = useSafeAreaInsets();
  // With a top inset of 47, a sheet at 30 gets 17 of room, and one at 100 gets none. Without the
  // lower limit of 0 the height would turn negative.
  const room = useAnimatedStyle(() => ({ height: Math.max(0, top - animatedPosition.get()) }));

  return <Animated.View style={room} />;
}

/** Keeps what scrolls in the full-height sheet from showing under the status bar. */
export function StatusBarCap({ animatedPosition }: PositionProps) {
  const { top } = useSafeAreaInsets();
  // Switches at once, with no timing, as soon as the position reaches the inset. A fade would let
  // the content show through for a moment.
  const showing = useAnimatedStyle(() => ({ opacity: animatedPosition.get() <= top ? 1 : 0 }));

  return <Animated.View style={[styles.cap, { height: top }, showing]} />;
}

/**
 * The handle clips its content, or the grip would stick out while the handle folds. The cap lets
 * touches through to what lies beneath.
 */
const styles = StyleSheet.create((theme) => ({
  handle: { overflow: 'hidden' },
  background: { position: 'absolute', inset: 0 },
  cap: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    pointerEvents: 'none',
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
}));
