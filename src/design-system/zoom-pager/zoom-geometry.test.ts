/*
 * Checks the pager's geometry by numbers in one upright frame of 400 by 900: how far a picture may
 * move, what stays under the fingers while the scale changes, and how many pages a released drag
 * turns.
 */
import { AT_REST, getReach, getTurn, zoomAround } from './zoom-geometry';

const frame = { width: 400, height: 900 };

test.each([
  ['a picture at rest stays put', 2, 1, { x: 0, y: 0 }],
  ['a wide picture moves only sideways while it is lower than the frame', 2, 3, { x: 400, y: 0 }],
  ['a tall picture moves only up and down while it is narrower', 0.2, 2, { x: 0, y: 450 }],
])('%s', (_name, aspectRatio, scale, reach) => {
  expect(getReach(frame, aspectRatio, scale)).toEqual(reach);
});

test('the point under the fingers stays there', () => {
  const leftEdge = { x: 0, y: 450 };
  const doubled = zoomAround(AT_REST, 2, leftEdge, frame);

  // The left edge lies 200 left of the middle, so x becomes -200 - (-200 - 0) * 2 = 200.
  expect(doubled).toEqual({ scale: 2, x: 200, y: 0 });
  expect(zoomAround(doubled, 4, leftEdge, frame)).toEqual({ scale: 4, x: 600, y: 0 });
});

test.each([
  ['a short slow drag', -100, -50, 0],
  ['a long slow drag', -200, -50, 1],
  ['a short flick', 30, 900, -1],
  ['a long drag that is flicked back', -200, 900, 0],
])('%s', (_name, distance, speed, pages) => {
  expect(getTurn(distance, speed, frame.width)).toBe(pages);
});
