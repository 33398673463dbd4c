import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { PressCover } from '@/design-system/press-cover';
import { navigationRef } from '@/navigation';
import { forgetPress, leavePress, TAP_REACH } from '@/utils/second-tap';

/** The longest pause within a double tap. Whoever presses Back twice in a longer time means both. */
const GUARD_MS = 350;
/** A change of screen that comes later than this was not the tap's doing. */
const CAUSE_MS = 600;

type Tap = { x: number; y: number; time: number };

/**
 * The second half of a double tap would land on whatever the first has put under the finger. So after a tap
 * that has changed the screen, that one spot takes no touch for a moment: no press, and no focus either.
 */
export function SecondTapGuard({ children }: { children: ReactNode }) {
  const lastTap = useRef<Tap>(null);
  const [guarded, setGuarded] = useState<Tap | null>(null);

  useEffect(
    () =>
      // Unlike "state", this event comes early enough for the guard to be drawn together with the new screen.
      navigationRef.addListener('__unsafe_action__', ({ data: { action, noop } }) => {
        if (noop || action.type === 'SET_PARAMS') return;
        leavePress();
        const tap = lastTap.current;
        lastTap.current = null;
        if (tap && Date.now() - tap.time <= CAUSE_MS) setGuarded(tap);
      }),
    [],
  );

  useEffect(() => {
    if (!guarded) return;
    const timer = setTimeout(() => setGuarded(null), GUARD_MS);
    return () => clearTimeout(timer);
  }, [guarded]);

  // Android may have aimed the second tap at the old screen before the cover was drawn.
  function takesTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
    if (guarded && Math.abs(x - guarded.x) <= TAP_REACH && Math.abs(y - guarded.y) <= TAP_REACH) return true;
    lastTap.current = { x, y, time: Date.now() };
    return false;
  }

  return (
    <View style={styles.screens} onStartShouldSetResponderCapture={takesTap} onTouchCancel={forgetPress}>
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
