import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Pressable } from '@/design-system/pressable';

import { RisingCover } from '.';

test('what a sheet has brought under the finger counts 0.4 s after the sheet stands', () => {
  jest.useFakeTimers();
  const choose = jest.fn();
  const tap = (testID: string) =>
    fireEvent.press(screen.getByTestId(testID), { nativeEvent: { pageX: 10, pageY: 10 } });
  render(
    <View>
      <Pressable testID="opener" onPress={() => {}} />
    </View>,
  );
  tap('opener');
  screen.rerender(
    <View>
      <Pressable testID="item" onPress={choose} />
      <RisingCover />
    </View>,
  );

  act(() => jest.advanceTimersByTime(250));
  act(() => jest.advanceTimersByTime(399));
  tap('item');
  expect(choose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  tap('item');
  expect(choose).toHaveBeenCalledTimes(1);
});
