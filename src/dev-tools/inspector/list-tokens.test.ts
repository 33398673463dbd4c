import { DarkTheme, LightTheme } from '@/design-system/tokens';

import { listTokens } from './list-tokens';

const HEADINGS = ['Typography', 'Spacing', 'Radii', 'Colors', 'Contrast ratio vs white'];

const namesOf = (filter: string) =>
  listTokens(LightTheme, filter)
    .map(({ name }) => name)
    .filter((name) => !HEADINGS.includes(name));

test.each([
  ['TEAP', ['teapot']],
  ['pagemargins', ['pageMarginS100']],
  ['rill', ['grill']],
  ['(', []],
  ['#8046f1', []],
])('the filter "%s" leaves %j', (filter, names) => {
  expect(namesOf(filter)).toEqual(names);
});

test('the headings stay above nothing, and only plain values of the given theme are listed', () => {
  expect(listTokens(LightTheme, '(').map(({ name }) => name)).toEqual(HEADINGS);
  expect(namesOf('')).toEqual(expect.arrayContaining(['oven', 'S060', '100', 'graphicDividerSubtle']));
  expect(namesOf('')).not.toEqual(expect.arrayContaining(['circle']));
  expect(namesOf('')).not.toEqual(expect.arrayContaining(['palette']));
  expect(listTokens(DarkTheme, 'textTitle')).toContainEqual({
    kind: 'color',
    name: 'textTitle',
    value: DarkTheme.colors.textTitle,
  });
});
