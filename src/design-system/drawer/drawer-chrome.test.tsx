import * as library from '@gorhom/bottom-sheet';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';

import { AnimatedBackground } from './drawer-chrome';

test('a screen reader raises and lowers the drawer', () => {
  const sheet = { ...library.useBottomSheet(), expand: jest.fn(), collapse: jest.fn() };
  jest.spyOn(library, 'useBottomSheet').mockReturnValue(sheet);
  render(<AnimatedBackground animatedIndex={makeMutable(0)} animatedPosition={makeMutable(400)} />);

  const adjust = (actionName: string) =>
    fireEvent(screen.getByLabelText('Bottom Sheet'), 'accessibilityAction', { nativeEvent: { actionName } });
  adjust('increment');
  expect([sheet.expand, sheet.collapse].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  adjust('decrement');
  expect([sheet.expand, sheet.collapse].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
