import { renderHook } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';

import { useDragHandlers } from './use-drag-handlers';

const mockHandlers = { handleOnStart: jest.fn(), handleOnEnd: jest.fn() };
const mockSheet = {
  animatedPosition: makeMutable(0),
  animatedDetentsState: makeMutable({ detents: [500, 0] }),
  animatedScrollableState: makeMutable({ contentOffsetY: 0 }),
};

jest.mock('@gorhom/bottom-sheet', () => ({
  useGestureEventsHandlersDefault: () => mockHandlers,
  useBottomSheetInternal: () => mockSheet,
}));

const DOWNWARDS = 2000;

test.each([
  ['to its top is flung from there', 0, 0, DOWNWARDS],
  ['to its top stays there once the finger scrolls the content', 0, 60, 0],
  ['half the way is flung, whatever is scrolled', 250, 60, DOWNWARDS],
])('a drawer that was dragged %s', (_, end, contentOffsetY, velocityY) => {
  const { handleOnStart, handleOnEnd } = renderHook(() => useDragHandlers()).result.current;
  const payload = { velocityY: DOWNWARDS } as Parameters<typeof handleOnEnd>[1];
  mockSheet.animatedPosition.set(500);
  handleOnStart(2, payload);
  mockSheet.animatedPosition.set(end);
  mockSheet.animatedScrollableState.set({ contentOffsetY });
  handleOnEnd(2, payload);

  expect(mockHandlers.handleOnEnd.mock.lastCall[1]).toEqual({ velocityY });
});
