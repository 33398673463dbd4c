import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { DeferPresses, MovingArea, Pressable, type PressableProps } from '.';

const onPress = () => {};

test.each<[string, PressableProps, number]>([
  ['a control', { onPress }, 0.8],
  ['a control with a look of its own', { onPress, feedback: 'hover' }, 1],
  ['what has no action', {}, 1],
])('under a finger, %s has the opacity that it should', (_, props, opacity) => {
  render(<Pressable {...props} testID="it" testOnly_pressed style={[{ opacity: 1 }, { width: 10 }]} />);

  expect(screen.getByTestId('it')).toHaveStyle({ opacity, width: 10 });
});

test('what has just moved in its area holds up a finger, and no key', () => {
  jest.useFakeTimers();
  const next = jest.fn();
  function Rows() {
    const [rows, setRows] = useState('first,second');
    return (
      <MovingArea layout={rows}>
        <Pressable testID="opener" onPress={() => setRows('second')} />
        <Pressable testID="next" onPress={next} />
      </MovingArea>
    );
  }
  render(<Rows />);
  const tap = (testID: string, pageY: number) =>
    fireEvent.press(screen.getByTestId(testID), { nativeEvent: { pageX: 10, pageY } });

  tap('next', 100);
  expect(next).toHaveBeenCalledTimes(1);
  tap('opener', 10);
  tap('next', 100);
  expect(next).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('next'), { nativeEvent: {} });
  expect(next).toHaveBeenCalledTimes(2);

  jest.advanceTimersByTime(1000);
  tap('next', 100);
  expect(next).toHaveBeenCalledTimes(3);
});

test.each([
  ['the same', 'Save', 1],
  ['another', 'Delete', 0],
])('a deferred press finds %s control, and counts %#', (_, name, times) => {
  const early = jest.fn();
  const late = jest.fn();
  function Waiting({ isWaiting, ...props }: PressableProps & { isWaiting: boolean }) {
    return (
      <DeferPresses when={isWaiting}>
        <Pressable testID="it" {...props} />
      </DeferPresses>
    );
  }
  render(<Waiting isWaiting aria-label="Save" onPress={early} />);
  fireEvent.press(screen.getByTestId('it'));
  screen.rerender(<Waiting isWaiting={false} aria-label={name} onPress={late} />);

  expect(early).not.toHaveBeenCalled();
  expect(late).toHaveBeenCalledTimes(times);
});
