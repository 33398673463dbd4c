import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { forgetPress } from '@/utils/second-tap';

import { DeferPresses, MovingArea, Pressable, RowItem, useLockFields, type PressableProps } from '.';

const onPress = () => {};

beforeEach(forgetPress);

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

  // The phone corrects its clock.
  jest.setSystemTime(Date.now() - 60_000);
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

test('a press that comes after its screen was left does nothing', () => {
  const press = jest.fn();
  let isFocused = true;
  render(
    <NavigationContext value={{ isFocused: () => isFocused } as never}>
      <Pressable testID="it" onPress={press} />
    </NavigationContext>,
  );
  fireEvent.press(screen.getByTestId('it'));
  isFocused = false;
  fireEvent.press(screen.getByTestId('it'));
  expect(press).toHaveBeenCalledTimes(1);
});

test('while a form is sent its fields keep what is sent, and its buttons work', () => {
  const change = jest.fn();
  const cancel = jest.fn();
  function Form({ isSending }: { isSending: boolean }) {
    useLockFields(isSending);
    return (
      <>
        <Pressable testID="field" role="checkbox" onPress={change} />
        <Pressable testID="button" role="button" onPress={cancel} />
      </>
    );
  }
  const pressBoth = () =>
    ['field', 'button'].forEach((testID) => fireEvent.press(screen.getByTestId(testID)));

  render(<Form isSending />);
  pressBoth();
  expect([change, cancel].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);

  screen.rerender(<Form isSending={false} />);
  pressBoth();
  expect([change, cancel].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});

test.each<[string, (isOn: boolean) => PressableProps, boolean[]]>([
  ['a switch', (isOn) => ({ role: 'switch', 'aria-checked': isOn }), [false, true]],
  // It changes with the answer, which the next press has not seen either.
  ['a heart', (isOn) => ({ role: 'button', value: isOn ? 'saved' : 'save' }), [false]],
])('a press aimed at %s that a late answer has just changed does not change it back', (_, look, changes) => {
  jest.useFakeTimers();
  const change = jest.fn();
  const draw = (isOn: boolean) => <Pressable testID="it" {...look(isOn)} onPress={() => change(!isOn)} />;
  const tap = () => fireEvent.press(screen.getByTestId('it'), { nativeEvent: { pageX: 10, pageY: 10 } });
  render(draw(false));
  jest.advanceTimersByTime(1000);
  screen.rerender(draw(true));
  tap();
  expect(change).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1000);
  tap();
  screen.rerender(draw(false));
  tap();
  expect(change.mock.calls.flat()).toEqual(changes);
});

test('a button is busy until its promise settles, and in a reused row for that item alone', async () => {
  const settle: (() => void)[] = [];
  const save = jest.fn((_item: string) => new Promise<void>((_, reject) => settle.push(reject)));
  const draw = (item: string) => (
    <RowItem id={item}>
      <Pressable testID="it" onPress={() => save(item)} />
    </RowItem>
  );
  const press = () => fireEvent.press(screen.getByTestId('it'));
  render(draw('first'));
  press();
  press();
  screen.rerender(draw('second'));
  press();
  press();
  expect(save.mock.calls).toEqual([['first'], ['second']]);

  await act(async () => settle[1]!());
  press();
  screen.rerender(draw('first'));
  press();
  expect(save.mock.calls).toEqual([['first'], ['second'], ['second']]);
});
