import {
  ANIMATION_STATUS,
  SCROLLABLE_STATUS,
  useBottomSheet,
  useBottomSheetInternal,
  useScrollEventsHandlersDefault,
  type ScrollEventHandlerCallbackType,
  type ScrollEventsHandlersHookType,
} from '@gorhom/bottom-sheet';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Below its highest, the sheet library answers each scroll by putting the list back to its top, as the finger that scrolls
 * also moves the drawer. A key, a switch or a wheel does not, so the drawer rises for these.
 */
export const useScrollHandlers: ScrollEventsHandlersHookType = (list, offset) => {
  const handlers = useScrollEventsHandlersDefault(list, offset);
  const { expand } = useBottomSheet();
  const { animatedScrollableStatus, animatedAnimationState } = useBottomSheetInternal();
  const isDragged = useSharedValue(false);
  const lastY = useSharedValue(0);

  const handleOnBeginDrag: ScrollEventHandlerCallbackType = (event, context) => {
    'worklet';
    isDragged.set(true);
    handlers.handleOnBeginDrag?.(event, context);
  };
  const handleOnEndDrag: ScrollEventHandlerCallbackType = (event, context) => {
    'worklet';
    isDragged.set(false);
    handlers.handleOnEndDrag?.(event, context);
  };
  const handleOnScroll: ScrollEventHandlerCallbackType = (event, context) => {
    'worklet';
    const { y } = event.contentOffset;
    // A list that has become shorter, or that the app takes back to its top, scrolls the other way.
    const goesOn = y > lastY.get();
    lastY.set(y);
    const isPutBack = animatedScrollableStatus.get() === SCROLLABLE_STATUS.LOCKED;
    // After a drag the list may still move a little, as the drawer goes to its resting height.
    const isMoving = animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING;
    if (isPutBack && goesOn && !isDragged.get() && !isMoving) scheduleOnRN(expand);
    handlers.handleOnScroll?.(event, context);
  };

  return { ...handlers, handleOnScroll, handleOnBeginDrag, handleOnEndDrag };
};
