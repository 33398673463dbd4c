import { contrastRatio } from './contrast-ratio';

test.each([
  ['#ffffff', '1.00'],
  ['#000000', '21.00'],
  ['#8046f1', '5.17'],
  ['#262628', '15.10'],
  ['#c00', '5.89'],
  ['#8046f13d', '5.17'],
])('%s and white have a contrast of %s, in either order', (color, ratio) => {
  expect(contrastRatio(color, '#ffffff').toFixed(2)).toBe(ratio);
  expect(contrastRatio('#fff', color).toFixed(2)).toBe(ratio);
});
