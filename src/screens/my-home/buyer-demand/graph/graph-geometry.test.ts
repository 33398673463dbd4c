import { calculateDomain, getTooltipPositions, getTooltipSpan } from './graph-geometry';

test.each([
  { values: [], domain: [0, 0] },
  { values: [100, 150, 200], domain: [90, 210] },
  { values: [3, 7], domain: [2, 8] },
  { values: [5, 5], domain: [4, 8] },
  { values: [84], domain: [67, 101] },
  { values: [0, 0], domain: [0, 4] },
])('$values are drawn on $domain', ({ values, domain }) => {
  expect(calculateDomain(values)).toEqual(domain);
});

test.each([
  [100, 110, 60, 92],
  [200, 100, 160, 60],
  [100, 100, 60, 92],
  [30, 35, 20, 52],
  [263, 260, 235, 203],
  [263, 263, 203, 235],
  [20, 263, 20, 235],
])('dots at %i and %i have their pills at %i and %i', (searchesY, similarY, ...tops) => {
  expect(getTooltipPositions(searchesY, similarY, { top: 20, bottom: 263 })).toEqual(tops);
});

test.each([
  { x: 150, right: 300, centre: 150 },
  { x: 40, right: 300, centre: 93 },
  { x: 290, right: 300, centre: 237 },
  { x: 80, right: 120, centre: 93 },
])('a pill at $x in a plot from 30 to $right is centred on $centre', ({ x, right, centre }) => {
  expect(getTooltipSpan('7', x, { left: 30, right })).toEqual({ width: 56, centre });
});
