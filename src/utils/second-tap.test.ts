import { guardSecondTap, isGuarded, noteTap } from './second-tap';

const tapAt = (x: number, y = 500) => ({ x, y, time: Date.now() });

/** How long the spot then takes no taps. */
function measureGuard(): number {
  guardSecondTap();
  const start = Date.now();
  while (isGuarded(tapAt(100))) jest.advanceTimersByTime(50);
  return Date.now() - start;
}

beforeEach(() => jest.useFakeTimers());

test.each([
  ['with the tap', 0, 1000],
  ['with a quick answer', 300, 700],
  ['with a late answer', 3000, 400],
])('what changes %s takes no tap at that spot for a moment', (_, answersAfter, expected) => {
  noteTap(tapAt(100));
  jest.advanceTimersByTime(answersAfter);
  expect(measureGuard()).toBe(expected);
});

test('other spots take taps, and after a scroll all do', () => {
  noteTap(tapAt(100));
  guardSecondTap();
  expect([isGuarded(tapAt(130)), isGuarded(tapAt(150)), isGuarded(tapAt(100, 450))]).toEqual([
    true,
    false,
    false,
  ]);

  jest.runAllTimers();
  noteTap(undefined);
  expect(measureGuard()).toBe(0);
});
