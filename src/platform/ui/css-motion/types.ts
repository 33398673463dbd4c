import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

type Keyframe = { opacity?: number; transform?: ({ scale: number } | { translateX: `${number}%` })[] };

/** An endless animation. Times are in milliseconds; the easing applies to each step. */
export type Loop = {
  keyframes: Record<`${number}%`, Keyframe>;
  duration: number;
  delay: number;
  easing: 'ease' | 'ease-in-out';
  direction?: 'alternate';
  fill?: 'backwards';
};

/** Both views take plain styles only. */
type Common = { style?: ViewStyle; children?: ReactNode };

export type LoopingViewProps = Common & { loop: Loop };
export type FadingViewProps = Common & { isShown: boolean; duration: number };
