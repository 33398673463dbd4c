import type { Animated } from 'react-native';

export type TabRoute = { key: string; title?: string };

/** The index of the visible page, with fractions while it is being swiped. */
export type PagePosition = Animated.AnimatedInterpolation<number>;

export type BarProps = {
  routes: readonly TabRoute[];
  activeIndex: number;
  onTabPress: (key: string) => void;
};

export const getDisplayName = ({ key, title }: TabRoute) => title ?? key;
