import { useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { ANIMATION_DURATION_MODIFIER } from '@/config';
import { useTheme } from '@/design-system/theme';

const RING = { cx: 90, cy: 90, r: 80, fill: 'none', strokeWidth: 14 };
const HALF_RING = Math.PI * RING.r;
const DELAY_MS = 500 / ANIMATION_DURATION_MODIFIER;
const SPRING = { damping: 8, stiffness: 28, mass: 1 };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/**
 * A half ring, filled from the left. The view box hides the circle's lower half, where a dash of half
 * the circle starts out; moving that dash on brings it into view.
 */
export function Gauge({ percentage }: { percentage: number }) {
  const stroke = useTheme().colors.brandPrimary;
  const progress = useSharedValue(0);

  useEffect(() => {
    const target = (percentage / 100) * HALF_RING;
    progress.set(target > 0 ? withDelay(DELAY_MS, withSpring(target, SPRING)) : 0);
  }, [percentage, progress]);

  // The spring overshoots, and a dash pushed past either end would show at the other.
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: -Math.min(Math.max(progress.get(), 0), HALF_RING),
  }));

  return (
    <Svg width="100%" height="100%" viewBox="0 0 180 90">
      <Circle {...RING} stroke={stroke} strokeOpacity={0.3} />
      <AnimatedCircle
        {...RING}
        testID="equity-gauge-fill"
        stroke={stroke}
        strokeDasharray={HALF_RING}
        animatedProps={animatedProps}
      />
    </Svg>
  );
}
