import { css, cubicBezier } from 'react-native-reanimated';

import { ANIMATION_DURATION_MODIFIER } from '@/config';

// Keyframes, not shared values: a screenful of blocks then costs no script per frame, just when the
// thread is busy with the answer that they wait for. Blocks that appear together move together.
const endless = { animationDelay: 200, animationIterationCount: 'infinite' } as const;

export const animations = css.create({
  wave: {
    ...endless,
    position: 'absolute',
    inset: 0,
    animationName: css.keyframes({
      from: { transform: [{ translateX: '-200%' }] },
      to: { transform: [{ translateX: '200%' }] },
    }),
    animationDuration: 1250 / ANIMATION_DURATION_MODIFIER,
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'backwards',
  },
  // The highlight fades in and out over the block's own colour.
  pulse: {
    ...endless,
    position: 'absolute',
    inset: 0,
    opacity: 0,
    animationName: css.keyframes({
      '0%': { opacity: 0, transform: [{ scale: 1 }] },
      '20%': { opacity: 0.82 },
      '50%': { opacity: 0, transform: [{ scale: 0.7 }] },
      '80%': { opacity: 0.82 },
      '100%': { opacity: 0, transform: [{ scale: 1.2 }] },
    }),
    animationDuration: 1750 / ANIMATION_DURATION_MODIFIER,
    animationTimingFunction: cubicBezier(0.25, 0.1, 0.25, 1),
    animationDirection: 'alternate',
  },
});
