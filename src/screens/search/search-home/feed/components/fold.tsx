import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

import { timing } from '@/design-system/tokens';

const NATURAL = 0;

type Props = {
  /** A recycled row that is given another id shows its new state at once. */
  id: string;
  isFolded: boolean;
  /** Takes the place of the children once they are folded away. */
  foldedContent: ReactNode;
  children: ReactNode;
};

/** Its height is fixed only while it moves, so that a turned tablet never finds it clipped. */
export function Fold({ id, isFolded, foldedContent, children }: Props) {
  const [settled, setSettled] = useState({ id, isFolded });
  if (settled.id !== id) setSettled({ id, isFolded });
  const isMoving = settled.id === id && settled.isFolded !== isFolded;

  const shownHeight = useRef(NATURAL);
  const height = useSharedValue(NATURAL);
  const sized = useAnimatedStyle(() => ({ height: height.get() === NATURAL ? 'auto' : height.get() }));

  useEffect(() => {
    if (!isMoving) return;
    const timer = setTimeout(() => setSettled({ id, isFolded }), timing.quick);
    return () => {
      clearTimeout(timer);
      height.set(NATURAL);
    };
  }, [height, id, isFolded, isMoving]);

  function rememberHeight({ nativeEvent }: LayoutChangeEvent) {
    shownHeight.current = nativeEvent.layout.height;
  }

  function moveTo({ nativeEvent }: LayoutChangeEvent) {
    if (height.get() === NATURAL) height.set(shownHeight.current);
    height.set(withTiming(nativeEvent.layout.height, { duration: timing.quick }));
  }

  // During a move both are drawn. The one that arrives takes no room, and its layout says where to go.
  const arriving = { style: styles.outOfFlow, onLayout: moveTo };

  return (
    <Animated.View
      onLayout={rememberHeight}
      style={[styles.frame, !isFolded && !isMoving && styles.asHighAsItsRow, sized]}
    >
      {(!isFolded || isMoving) && (
        <View style={styles.asHighAsItsRow} {...(isMoving && !isFolded && arriving)}>
          {children}
        </View>
      )}
      {(isFolded || isMoving) && (
        <View
          aria-hidden={isMoving}
          pointerEvents={isMoving ? 'none' : 'auto'}
          {...(isMoving && isFolded && arriving)}
        >
          <View style={isMoving && styles.unseen}>{foldedContent}</View>
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create(({ radii }) => ({
  frame: { overflow: 'hidden', borderRadius: radii[500] },
  asHighAsItsRow: { flexGrow: 1 },
  outOfFlow: { position: 'absolute', top: 0, left: 0, right: 0 },
  unseen: { opacity: 0 },
}));
