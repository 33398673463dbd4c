import { chooseHome, type Knowledge } from './choose-home';

const related = (relationship: 'LANDLORD' | 'TENANT') => ({ uprn: '9', trackedProperty: { relationship } });

test.each<[string, Partial<Knowledge>, string | undefined]>([
  ['a listed home stays', { uprn: '2' }, '2'],
  ['without a choice the first is taken', { uprn: undefined }, '1'],
  ['a home beyond the first page stays', { property: related('LANDLORD') }, '9'],
  ['one that is a home no more gives way', { property: related('TENANT') }, '1'],
  ['one that does not exist gives way', { property: null }, '1'],
  ['nothing is decided while it loads', { isPropertyLoading: true, isListComplete: true }, '9'],
  ['a failed load decides nothing', {}, '9'],
  ['unless the whole list is known', { isListComplete: true }, '1'],
  ['the last home is gone', { property: related('TENANT'), homes: [] }, undefined],
])('%s', (_, known, expected) => {
  const base = { uprn: '9', property: undefined, isPropertyLoading: false, isListComplete: false };
  expect(chooseHome({ ...base, homes: ['1', '2'], ...known })).toBe(expected);
});
