import { DarkTheme, LightTheme, theme } from './themes';

test.each([
  ['textBody', '#322744', '#ffffff'],
  ['graphicBuying', '#fae1f5', '#ff91d7'],
  ['graphicBuyingLight', '#fae1f5', '#fae1f5'],
  ['feedbackToastBackgroundDefault', '#faf8fe', '#322744'],
  ['buttonBackgroundDisabled', '#e8e7e6', '#e8e7e6'],
] as const)('%s is %s in the light theme and %s in the dark one', (token, light, dark) => {
  expect([LightTheme.colors[token], DarkTheme.colors[token]]).toEqual([light, dark]);
});

test('the dark palette reaches only those who read it directly', () => {
  expect(DarkTheme.colors.palette.purpleT5).toBe('#2A2336');
  expect(DarkTheme.colors.badgeBuyingSchemeBackground).toBe(theme.colors.palette.purpleT5);
});

test('halves of a light and dark pair exist only in the static theme', () => {
  expect(theme.colors).toHaveProperty('graphicSellingDark');
  expect(LightTheme.colors).not.toHaveProperty('graphicSellingDark');
  expect(Object.keys(DarkTheme.colors).sort()).toEqual(Object.keys(LightTheme.colors).sort());
});
