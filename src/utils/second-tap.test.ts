import type { GestureResponderEvent } from 'react-native';

import {
  forgetPress,
  guardSecondTap,
  isWellAimed,
  leavePress,
  noteLostPress,
  repeatsOpeningTap,
} from './second-tap';

const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } }) as GestureResponderEvent;
const press = (pageX: number, pageY = 500, movedAt?: number) => isWellAimed(at(pageX, pageY), movedAt);

beforeAll(() => void jest.useFakeTimers());
beforeEach(() => void jest.advanceTimersByTime(5000));

test.each([
  ['with the press', 0, undefined, 1000],
  ['with the press, to the next question', 0, 500, 500],
  ['with a quick answer', 300, undefined, 700],
  ['with a late answer', 3000, undefined, 400],
])('what changes %s takes no press at that spot for a moment', (_, answersAfter, patience, expected) => {
  press(100);
  jest.advanceTimersByTime(answersAfter);
  guardSecondTap(patience);
  const start = Date.now();
  while (!press(100)) jest.advanceTimersByTime(50);
  expect(Date.now() - start).toBe(expected);
});

test('other spots take presses, keys and screen readers are not held up, and after a scroll nobody is', () => {
  press(100);
  guardSecondTap();
  const byKey = isWellAimed({ nativeEvent: { key: 'Enter' } } as never);
  expect([press(130), byKey, press(150), press(100, 450)]).toEqual([false, true, true, true]);

  jest.advanceTimersByTime(5000);
  press(100);
  forgetPress();
  guardSecondTap();
  expect(press(100)).toBe(true);
});

test('a press that only repeats the one before the new screen is known by its spot and time', () => {
  press(100);
  leavePress();
  jest.advanceTimersByTime(900);
  expect([at(100, 500), at(300, 500)].map(repeatsOpeningTap)).toEqual([true, false]);
  jest.advanceTimersByTime(100);
  expect(repeatsOpeningTap(at(100, 500))).toBe(false);
});

test('what has just moved takes no press anywhere', () => {
  const movedAt = Date.now();
  expect([press(300, 100, movedAt), press(200, 100)]).toEqual([false, true]);
  jest.advanceTimersByTime(400);
  expect(press(100, 100, movedAt)).toBe(true);
});

test.each([
  ['what has moved', () => press(300, 100, Date.now()), 1000],
  ['a sheet that came by itself', () => noteLostPress(at(300, 100)), 1000],
  ['a sheet that a press has opened', () => (press(100), noteLostPress(at(300, 100))), 0],
])('a press that was lost to %s is not repeated unseen', (_, lose, expected) => {
  lose();
  const start = Date.now();
  while (!press(300, 100)) jest.advanceTimersByTime(50);
  expect(Date.now() - start).toBe(expected);
});
