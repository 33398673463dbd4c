import { use, useMemo, type Component } from 'react';
import {
  scrollTo,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
  type AnimatedRef,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

import { IsTabOpenContext } from '@/utils/hooks';

import { useFrame } from './context';

function toFold(offset: number, headerHeight: number): number {
  'worklet';
  return Math.min(Math.max(offset, 0), headerHeight);
}

/** The active tab moves the header; the others follow the header, so that a change of tab never moves it. */
export function useTabScroller<Scroller extends Component>(ref: AnimatedRef<Scroller>) {
  const { height, headerHeight, tabBarHeight, fold, pull } = useFrame();
  const isActive = use(IsTabOpenContext);
  const offset = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const isPlaced = useSharedValue(false);

  // The reaction below would do this too, but after the header's style has run: a frame behind the content.
  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    offset.set(y);
    if (isActive && isPlaced.get()) fold.set(toFold(y, headerHeight));
  });

  function moveTo(y: number) {
    'worklet';
    offset.set(y);
    scrollTo(ref, 0, y, false);
  }

  useAnimatedReaction(
    () => ({ ownFold: toFold(offset.get(), headerHeight), shownFold: fold.get(), canMove: isPlaced.get() }),
    ({ ownFold, shownFold, canMove }) => {
      if (!canMove || ownFold === shownFold) return;
      if (isActive) fold.set(ownFold);
      else if (Math.abs(ownFold - shownFold) >= 1) moveTo(shownFold);
    },
  );

  useAnimatedReaction(
    () => pull.get(),
    (pulled, pulledBefore) => {
      if (!isActive || pulledBefore === null || pulled === pulledBefore) return;
      const maxOffset = contentHeight.get() - height;
      moveTo(Math.max(Math.min(offset.get() + pulled - pulledBefore, maxOffset), 0));
    },
  );

  // A scroller may mount under a folded header, as when a scene replaces its skeleton.
  function onContentSizeChange(_width: number, measured: number) {
    scheduleOnUI(() => {
      'worklet';
      contentHeight.set(measured);
      if (isPlaced.get()) return;
      moveTo(fold.get());
      isPlaced.set(true);
    });
  }

  // However short the content, it lets the header fold.
  const contentContainerStyle = useMemo(
    () => ({ minHeight: height + headerHeight, paddingTop: headerHeight + tabBarHeight }),
    [height, headerHeight, tabBarHeight],
  );

  return {
    onScroll,
    onContentSizeChange,
    contentContainerStyle,
    scrollEventThrottle: 16,
    showsVerticalScrollIndicator: false,
  };
}
