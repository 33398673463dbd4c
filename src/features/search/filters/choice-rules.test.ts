import { getPropertySubType, limitBound, toggleChoice } from './choice-rules';

test.each([
  ['leasehold', [''], ['leasehold']],
  ['freehold', ['leasehold'], ['freehold', 'leasehold']],
  ['freehold', ['freehold', 'leasehold'], ['leasehold']],
  ['leasehold', ['leasehold'], []],
  ['', ['freehold', 'leasehold'], ['']],
  ['', [''], ['']],
])('pressing %j in %j gives %j', (value, selection, expected) => {
  expect(toggleChoice(value, selection)).toEqual(expected);
});

test('taking out the last property type returns to all types', () => {
  let types = [''];
  const steps = ['flats', 'detached', 'flats', 'detached'].map(
    (type) => (types = getPropertySubType(type, types)),
  );
  expect(steps).toEqual([['flats'], ['detached', 'flats'], ['detached'], ['']]);
});

test.each([
  ['rooms', 'lower', '3', '2', '2'],
  ['rooms', 'lower', '3', '10', '3'],
  ['rooms', 'lower', '3', '', '3'],
  ['rooms', 'lower', '2', '0', '0'],
  ['rooms', 'upper', '2', '0', '2'],
  ['rooms', 'upper', '0', '0', '0'],
  ['rooms', 'upper', '2', '', ''],
  ['prices', 'lower', '500000', '300000', '300000'],
  ['prices', 'lower', '500000', '0', '500000'],
  ['prices', 'lower', '500000', '', '500000'],
  ['prices', 'upper', '500000', '300000', '500000'],
  ['prices', 'upper', '500000', '0', '0'],
] as const)('%s: choosing the %s bound of %j to %j stores %j', (kind, chosen, lower, upper, expected) => {
  expect(limitBound(chosen, { lower, upper }, kind === 'prices')).toBe(expected);
});
