import { formatChangeText, formatMonthLabel } from './demand-figures';

test.each([
  [0, 'homes', undefined, "No change since Mar '25"],
  [1, 'homes', 'arrowUpMedium', "1 home up since Mar '25"],
  [-3, 'homes', 'arrowDownMedium', "3 homes down since Mar '25"],
  [-7, 'percentage', 'arrowDownMedium', "7.0% down since Mar '25"],
] as const)('a change of %i %s', (change, kind, icon, ariaLabel) => {
  const line = formatChangeText(change, formatMonthLabel('2025-03-01'), kind);
  expect([line.icon, line.ariaLabel]).toEqual([icon, ariaLabel]);
});
