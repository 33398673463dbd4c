import { formatTokenValue, hasSwatch } from './token-row';

test.each([
  ['colors', '#c00', true],
  ['colors', '#8046F1', true],
  ['colors', '#8046f13d', true],
  ['colors', '#c0', false],
  ['colors', 'rgba(0, 0, 0, 0.5)', false],
  ['colors', 'transparent', false],
  ['fonts', '#c00', false],
] as const)('of %s, %s has a swatch: %s', (category, value, expected) => {
  expect(hasSwatch({ category, name: '', value })).toBe(expected);
});

test.each([
  [0.5, '0.5'],
  ['x'.repeat(48), 'x'.repeat(48)],
  ['x'.repeat(49), `${'x'.repeat(45)}…`],
])('%s reads %s', (value, expected) => {
  expect(formatTokenValue(value)).toBe(expected);
});
