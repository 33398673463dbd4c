import { isVersionBelowMinimum } from './is-version-below-minimum';

test.each([
  ['5.2.0', '5.10.0', true],
  ['5.2.0', '6', true],
  ['5.2.0', ' 5 . 2 . 1 ', true],
  ['5.2.0.9', '5.2.1', true],
  ['5.0.0', '5..1', true],
  ['5.2.0', '5.2', false],
  ['5.2.0', '5.1.9', false],
  ['5.2.1.0', '5.2.1.5', false],
  ['5.2.0', '0.0.0', false],
  ['5.2.0', '5.3.0-beta', false],
  ['5.2.0', '', false],
  [' ', '1.0.0', false],
])('version %j is below the minimum %j: %s', (current, minimum, expected) => {
  expect(isVersionBelowMinimum(current, minimum)).toBe(expected);
});
