import { useEffect, useSyncExternalStore, type ReactNode } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { PressCover } from '@/design-system/press-cover';
import { navigationRef } from '@/navigation';
import {
  getGuardedSpot,
  getLastTap,
  guardSpot,
  isGuarded,
  noteTap,
  onGuardChange,
  TAP_REACH,
} from '@/utils/second-tap';

/** The longest pause within a double tap. Whoever presses Back twice in a longer time means both. */
const DOUBLE_TAP_MS = 350;
/** A change of screen that comes later than this was not the tap's doing. */
const CAUSE_MS = 600;
/** A touch that ends further away was a drag. */
const TAP_TOLERANCE = 10;

// Android may have aimed the second tap at the old screen before the cover was drawn.
function takesTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent): boolean {
  const tap = { x, y, time: Date.now() };
  if (isGuarded(tap)) return true;
  noteTap(tap);
  return false;
}

function noteEnd({ nativeEvent: { changedTouches } }: GestureResponderEvent) {
  const [start, end] = [getLastTap(), changedTouches[0]];
  if (start && end && Math.hypot(end.pageX - start.x, end.pageY - start.y) > TAP_TOLERANCE)
    noteTap(undefined);
}

/**
 * The second half of a double tap would land on whatever the first has put under the finger. So after a tap
 * that has changed the screen, or asked for it, that one spot takes no taps for a moment.
 */
export function SecondTapGuard({ children }: { children: ReactNode }) {
  const guarded = useSyncExternalStore(onGuardChange, getGuardedSpot);

  useEffect(
    () =>
      // Unlike "state", this event comes early enough for the guard to be drawn together with the new screen.
      navigationRef.addListener('__unsafe_action__', ({ data: { action, noop } }) => {
        const tap = getLastTap();
        if (noop || action.type === 'SET_PARAMS' || !tap) return;
        noteTap(undefined);
        if (Date.now() - tap.time <= CAUSE_MS) guardSpot(tap, DOUBLE_TAP_MS);
      }),
    [],
  );

  return (
    <View
      style={styles.screens}
      onStartShouldSetResponderCapture={takesTap}
      onTouchEnd={noteEnd}
      onTouchCancel={() => noteTap(undefined)}
    >
      {children}
      {guarded && (
        <PressCover style={[styles.spot, { left: guarded.x - TAP_REACH, top: guarded.y - TAP_REACH }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1, overflow: 'hidden' },
  spot: { width: 2 * TAP_REACH, height: 2 * TAP_REACH },
});
