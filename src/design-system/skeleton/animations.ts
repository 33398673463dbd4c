import { ANIMATION_DURATION_MODIFIER } from '@/config';
import type { Loop } from '@/platform/ui/css-motion';

// Keyframes, not shared values: a screenful of blocks then costs no script per frame, just when the
// thread is busy with the answer that they wait for. Blocks that appear together move together.
const DELAY = 200;

export const WAVE: Loop = {
  keyframes: {
    '0%': { transform: [{ translateX: '-200%' }] },
    '100%': { transform: [{ translateX: '200%' }] },
  },
  duration: 1250 / ANIMATION_DURATION_MODIFIER,
  delay: DELAY,
  easing: 'ease-in-out',
  fill: 'backwards',
};

/** The highlight fades in and out over the block's own colour. */
export const PULSE: Loop = {
  keyframes: {
    '0%': { opacity: 0, transform: [{ scale: 1 }] },
    '20%': { opacity: 0.82 },
    '50%': { opacity: 0, transform: [{ scale: 0.7 }] },
    '80%': { opacity: 0.82 },
    '100%': { opacity: 0, transform: [{ scale: 1.2 }] },
  },
  duration: 1750 / ANIMATION_DURATION_MODIFIER,
  delay: DELAY,
  easing: 'ease',
  direction: 'alternate',
};
