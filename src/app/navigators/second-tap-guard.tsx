import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { navigationRef } from '@/navigation';
import { onSecondTapGuard } from '@/utils/second-tap';

/** The longest pause within a double tap. */
const GUARD_MS = 350;
/** How far from the first tap the second may land. */
const REACH = 40;
/** A change that comes later than this was not the tap's doing. */
const CAUSE_MS = 600;

type Tap = { x: number; y: number; time: number };

/**
 * The second half of a double tap would land on whatever the first has put under the finger. So after a tap
 * that has changed the screen, or asked for it, that one spot takes no taps for a moment.
 */
export function SecondTapGuard({ children }: { children: ReactNode }) {
  const lastTap = useRef<Tap>(null);
  const [guarded, setGuarded] = useState<Tap | null>(null);

  useEffect(() => {
    function guardLastTap() {
      const tap = lastTap.current;
      if (!tap || Date.now() - tap.time > CAUSE_MS) return;
      lastTap.current = null;
      setGuarded(tap);
    }

    const stopAsking = onSecondTapGuard(guardLastTap);
    // Unlike "state", this event comes early enough for the guard to be drawn together with the new screen.
    const stopWatching = navigationRef.addListener('__unsafe_action__', ({ data: { action, noop } }) => {
      if (!noop && action.type !== 'SET_PARAMS') guardLastTap();
    });
    return () => {
      stopAsking();
      stopWatching();
    };
  }, []);

  useEffect(() => {
    if (!guarded) return;
    const timer = setTimeout(() => setGuarded(null), GUARD_MS);
    return () => clearTimeout(timer);
  }, [guarded]);

  // Android may have aimed the second tap at the old screen before the cover was drawn.
  function takesTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
    if (guarded && Math.abs(x - guarded.x) <= REACH && Math.abs(y - guarded.y) <= REACH) return true;
    lastTap.current = { x, y, time: Date.now() };
    return false;
  }

  return (
    <View style={styles.screens} onStartShouldSetResponderCapture={takesTap}>
      {children}
      {guarded && (
        <View
          collapsable={false}
          // Or a mouse would take the focus from the new screen, and select its text.
          onPointerDown={(event) => event.preventDefault()}
          style={[styles.cover, { left: guarded.x - REACH, top: guarded.y - REACH }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1, overflow: 'hidden' },
  cover: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
});
