import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { DrawerScrollView } from './drawer-scrollers';

test.each([
  ['loses the focus', () => fireEvent(screen.getByTestId('scroller'), 'blur')],
  ['is removed', () => screen.unmount()],
])('the drawer follows the keyboard for a field of ours, until that %s', (_, leave) => {
  const setKeyboardState = jest.spyOn(
    renderHook(useBottomSheetInternal).result.current!.animatedKeyboardState,
    'set',
  );
  render(<DrawerScrollView testID="scroller" />);

  fireEvent(screen.getByTestId('scroller'), 'focus', { nativeEvent: { target: 7 } });
  expect(setKeyboardState).toHaveBeenLastCalledWith({ target: 7 });
  leave();
  expect(setKeyboardState).toHaveBeenLastCalledWith({ target: undefined });
});
