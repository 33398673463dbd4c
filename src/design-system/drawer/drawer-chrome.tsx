import {
  useBottomSheet,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import type { AccessibilityActionEvent } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { Grip, surfaceStyles } from '@/design-system/drawer-surface';
import { radii } from '@/design-system/tokens';
import { IS_ANDROID } from '@/platform/system/device';

import { useBlendLine } from './drawer-position';

const HANDLE_MAX_HEIGHT = 40;
const CORNER_RADIUS = radii[600];

type PositionProps = { position: SharedValue<number> };

/** Changes only when the line is crossed, so that a transition is not restarted by every frame of a drag. */
function useCrossing(position: SharedValue<number>, line: number) {
  return useDerivedValue(() => position.get() <= line);
}

/** Folds its children away while the drawer blends into the top of the screen. */
export function FoldsAtTop({
  position,
  maxHeight,
  children,
}: PositionProps & { maxHeight: number; children: ReactNode }) {
  const isBlended = useCrossing(position, useBlendLine());
  const folding = useAnimatedStyle(() => ({
    opacity: withTiming(isBlended.get() ? 0 : 1),
    maxHeight: withTiming(isBlended.get() ? 0 : maxHeight),
  }));

  return <Animated.View style={[styles.clipped, folding]}>{children}</Animated.View>;
}

export function DrawerHandle({ animatedPosition }: BottomSheetHandleProps) {
  return (
    <FoldsAtTop position={animatedPosition} maxHeight={HANDLE_MAX_HEIGHT}>
      <Grip />
    </FoldsAtTop>
  );
}

/** Of a drawer that always leaves some of the map above it. */
export function MapDrawerHandle() {
  return <Grip style={styles.mapGrip} />;
}

/** Lets a screen reader move the drawer. In the browser, the keyboard's focus raises it. */
function useAdjustableProps() {
  const { expand, collapse } = useBottomSheet();
  if (!IS_ANDROID) return undefined;

  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: 'Bottom Sheet',
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
      if (nativeEvent.actionName === 'increment') expand();
      else collapse();
    },
  } as const;
}

export function AnimatedBackground({ animatedPosition, pointerEvents }: BottomSheetBackgroundProps) {
  const isAtTop = useCrossing(animatedPosition, useSafeAreaInsets().top);
  const corners = useAnimatedStyle(() => ({
    borderTopLeftRadius: withTiming(isAtTop.get() ? 0 : CORNER_RADIUS),
    borderTopRightRadius: withTiming(isAtTop.get() ? 0 : CORNER_RADIUS),
  }));

  return (
    <Animated.View
      {...useAdjustableProps()}
      pointerEvents={pointerEvents}
      style={[surfaceStyles.surface, styles.background, corners]}
    />
  );
}

/** As high as the part of the drawer that has slid under the status bar, so that the content stops short of it. */
export function StatusBarRoom({ position }: PositionProps) {
  const { top } = useSafeAreaInsets();
  const room = useAnimatedStyle(() => ({ height: Math.max(0, top - position.get()) }));

  return <Animated.View style={room} />;
}

/** Gives the status bar the drawer's colour as soon as the drawer touches it. */
export function StatusBarCap({ position }: PositionProps) {
  const { top } = useSafeAreaInsets();
  const showing = useAnimatedStyle(() => ({ opacity: position.get() <= top ? 1 : 0 }));

  return <Animated.View style={[styles.cap, { height: top }, showing]} />;
}

const styles = StyleSheet.create((theme) => ({
  clipped: { overflow: 'hidden' },
  background: { position: 'absolute', inset: 0 },
  mapGrip: { marginBottom: theme.space.S200, backgroundColor: theme.colors.graphicDividerDefault },
  cap: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    pointerEvents: 'none',
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
}));
