import { changeScreen, closeSpot, forgetPress, isAskedFor, isMeant, TAP, type Control } from './second-tap';

/** What stands there from now on. */
const comes = (name = 'Save'): Control => ({ name, since: Date.now() });

const press = (control: Control, x = 100, y = 500, movedAt = 0) =>
  isMeant({ nativeEvent: { pageX: x, pageY: y } }, control, movedAt);

/** How long a finger that keeps tapping there waits until it counts. */
function wait(control: Control): number {
  const start = Date.now();
  while (!press(control)) jest.advanceTimersByTime(10);
  return Date.now() - start;
}

let button: Control;

beforeAll(() => void jest.useFakeTimers());
beforeEach(() => {
  forgetPress();
  button = comes();
  jest.advanceTimersByTime(5000);
});

test.each<[string, number, () => Control]>([
  ['what was pressed, unchanged', 0, () => button],
  ['what was pressed, under another name', 1000, () => Object.assign(button, comes('Saved'))],
  ['what was pressed, for the next question', 400, () => (closeSpot(TAP.UNSEEN), button)],
  ['what has moved there', 1000, () => ({ name: 'Save', since: 0 })],
  ['what has come there', 1000, () => comes()],
  ['what stands there on the next screen', 1000, () => (changeScreen(), comes('Email agent'))],
  ['the same button of the next screen', 400, () => (changeScreen(), comes())],
  ['what was pressed, after it has led on', 400, () => (changeScreen(), button)],
  ['what was pressed, after a way back', 0, () => (changeScreen(), changeScreen(), button)],
  ['a photo of the next screen', 1000, () => (changeScreen(), { ...comes(), name: undefined })],
  ['what lies there in a sheet', 1000, () => (closeSpot(TAP.SECOND), comes())],
])('at the spot of the last press, %s counts after %i ms', (_, expected, change) => {
  press(button);
  expect(wait(change())).toBe(expected);
});

test('what comes there late counts once it has been seen', () => {
  press(button);
  jest.advanceTimersByTime(3000);
  expect(wait(comes())).toBe(400);
});

test('other spots count at once, and so does any after a scroll; keys are not held up', () => {
  press(button);
  const next = comes();
  expect(press(next, 120)).toBe(false);
  expect(isMeant({ nativeEvent: { key: 'Enter' } }, next)).toBe(true);
  expect(press(next, 140)).toBe(true);
  expect(press(button, 140, 460)).toBe(true);
  forgetPress();
  expect(press(next, 140, 460)).toBe(true);
});

test('what has just moved does not count, unless it was pressed there itself, and the next press there does', () => {
  const other = { since: 0 };
  press(button);
  const movedAt = Date.now();
  expect(press(button, 100, 500, movedAt)).toBe(true);
  expect(press(other, 300, 500, movedAt)).toBe(false);
  jest.advanceTimersByTime(400);
  expect(press(other, 300, 500, movedAt)).toBe(true);
});

test.each([
  ['finger', { pageX: 100, pageY: 500 }],
  ['key', { key: 'Enter' }],
])('what comes up after the press of a %s was asked for', (_, nativeEvent) => {
  expect(isAskedFor()).toBe(false);
  isMeant({ nativeEvent }, button);
  expect(isAskedFor()).toBe(true);
});
