/*
 * Checks drawPicture by searching the SVG text that it returns, not by comparing it with stored
 * images. The names come from the same helpers that the demo uses to build them, over a spread of
 * scenes, styles, seeds and floor plans. Names that must be refused are mostly written out by
 * hand.
 */
import { times } from '../svg';
import { drawPicture } from './draw-picture';
import { floorPlanName, HOUSE_STYLES, logoName, photoName, SCENES } from './picture-name';

const PHOTOS = SCENES.flatMap((scene) =>
  HOUSE_STYLES.flatMap((style) => times(6, (seed) => photoName({ scene, style, seed }))),
);
/**
 * Twelve bedrooms exceed the number that the layout will place, and zero makes a studio or a floor
 * without bedrooms.
 */
const PLANS = [0, 1, 3, 12].flatMap((bedrooms) =>
  times(3, (floor) => floorPlanName({ bedrooms, floor, seed: 4 })),
);

/**
 * The pattern needs the g flag, or matchAll throws.
 */
const captures = (svg: string, pattern: RegExp) => [...svg.matchAll(pattern)].map(([, found]) => found);
const wordsOf = (name: string) => captures(drawPicture(name)!, />([^<]+)<\/text>/g);

test('draws every picture small, with sound numbers and with all that it refers to', () => {
  const faulty = [...PHOTOS, ...PLANS, logoName({ agent: 'Nest', seed: 1 })].filter((name) => {
    const svg = drawPicture(name)!;
    const ids = captures(svg, / id="(.+?)"/g);
    const references = captures(svg, /(?:url\(|href=")#([\w-]+)/g);
    // The filter keeps the names of bad pictures, so a failure lists them. A set smaller than the
    // list means that an id occurs twice.
    return (
      svg.length > 30_000 ||
      /NaN|undefined|Infinity|(width|height)="-/.test(svg) ||
      new Set(ids).size < ids.length ||
      references.some((id) => !ids.includes(id))
    );
  });
  expect(faulty).toEqual([]);
});

test('gives the same picture for the same name and another for each other name', () => {
  const pictures = PHOTOS.map((name) => drawPicture(name));
  expect(PHOTOS.map((name) => drawPicture(name))).toEqual(pictures);
  expect(new Set(pictures).size).toBe(PHOTOS.length);
});

test('fills a frame of any shape', () => {
  expect(drawPicture(PHOTOS[0]!, 100, 700)).toMatch(/^<svg [^>]*width="100" height="700"[^>]*slice/);
});

// A plain object inherits "constructor", so a lookup that accepts inherited keys would take it for
// a scene.
test.each([
  '',
  '../../etc/passwd',
  'front_castle_1.jpg',
  'constructor_semi_1.jpg',
  'front_semi_-1.jpg',
  'front_semi_1.png',
  'front_semi_1.jpg\n',
  'plan_3_7_1.png',
  'logo_____1.png',
  logoName({ agent: 'Nul\0', seed: 1 }),
])('knows no picture named %j', (name) => {
  expect(drawPicture(name)).toBeNull();
});

test("keeps an agent's name out of the address's syntax and out of the markup", () => {
  const name = logoName({ agent: '<script>/"Zoë"&Co', seed: 3 });
  expect(encodeURIComponent(name)).toBe(name);
  // The words are read from raw markup, so they are compared in their escaped form.
  expect(wordsOf(name)).toContain('&#60;script&#62;/&#34;Zoë&#34;&#38;Co');
});

test.each([
  { floor: 0, isOneStorey: true, shown: 3 },
  { floor: 0, isOneStorey: false, shown: 0 },
  { floor: 1, isOneStorey: false, shown: 3 },
])('puts the bedrooms on one floor only: %j', ({ shown, ...plan }) => {
  const words = wordsOf(floorPlanName({ ...plan, bedrooms: 3, seed: 9 }));
  expect(words.filter((word) => word?.startsWith('Bedroom'))).toHaveLength(shown);
});
