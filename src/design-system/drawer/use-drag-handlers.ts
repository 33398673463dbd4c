import {
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
  type GestureEventsHandlersHookType,
} from '@gorhom/bottom-sheet';
import { useSharedValue } from 'react-native-reanimated';

/**
 * The sheet library takes note of a new resting height when it has animated to it. A drag that ends right there leaves
 * nothing to animate, and a turned device or an opened foldable would send the drawer back to where it was before.
 * So the last point of such a drag is left to the animation.
 */
export const useDragHandlers: GestureEventsHandlersHookType = () => {
  const handlers = useGestureEventsHandlersDefault();
  const { animatedPosition, animatedDetentsState, animatedScrollableState } = useBottomSheetInternal();
  const start = useSharedValue(0);

  const handleOnStart: typeof handlers.handleOnStart = (source, payload) => {
    'worklet';
    start.set(animatedPosition.get());
    handlers.handleOnStart(source, payload);
  };
  const handleOnEnd: typeof handlers.handleOnEnd = (source, payload) => {
    'worklet';
    const position = animatedPosition.get();
    const isAtRest = animatedDetentsState.get().detents?.includes(position);
    if (!isAtRest || position === start.get()) {
      handlers.handleOnEnd(source, payload);
      return;
    }
    animatedPosition.set(position + 1);
    // A finger that has gone on to scroll the content flings that, and not the drawer.
    const isScrolled = animatedScrollableState.get().contentOffsetY > 0;
    handlers.handleOnEnd(source, isScrolled ? { ...payload, velocityY: 0 } : payload);
  };

  return { ...handlers, handleOnStart, handleOnEnd };
};
