import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import type { FlatListProps } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';

import { useFrame } from './context';
import { useTabScroller } from './use-tab-scroller';

export type TabScrollViewRef = {
  /** Folds the header and brings this offset within the children up to the tab bar. */
  scrollToContent: (y: number) => void;
};

type Props = { children: ReactNode; testID?: string; ref?: Ref<TabScrollViewRef> };

export function TabScrollView({ ref, ...props }: Props) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const { headerHeight } = useFrame();

  useImperativeHandle(ref, () => ({
    scrollToContent: (y) => scroller.current?.scrollTo({ y: headerHeight + y, animated: true }),
  }));

  return <Animated.ScrollView {...props} {...useTabScroller(scroller)} ref={scroller} tabIndex={0} />;
}

type ListProps<Item> = Omit<
  FlatListProps<Item>,
  'onScroll' | 'onContentSizeChange' | 'contentContainerStyle' | 'CellRendererComponent'
>;

/** For a tab that has to know which of its rows are in view. The rows bring their own spacing. */
export function TabList<Item>(props: ListProps<Item>) {
  const scroller = useAnimatedRef<Animated.FlatList<Item>>();

  return <Animated.FlatList {...props} {...useTabScroller(scroller)} ref={scroller} />;
}
