import { rememberClasses, type EngineShadowRegistry } from './remember-classes';

const [SHEET, OTHER_SHEET] = [{}, {}];

/** As the engine hands out a style sheet's entry: its origin under a random key. */
const entry = (sheet: object, ...args: unknown[]) => ({
  [`unistyles_${Math.random()}`]: { __uni__stylesheet: sheet, __uni__key: 'box', __uni__args: args },
});

function setUp() {
  const registry: EngineShadowRegistry = { addStyles: () => ({}), getScopedTheme: () => undefined };
  return { registry, forget: rememberClasses(registry) };
}

test.each([
  ['the same entry and inputs', [entry(SHEET, 1), { top: 0 }], [entry(SHEET, 1), { top: 0 }], true],
  ['other inputs', [entry(SHEET, 1)], [entry(SHEET, 2)], false],
  ['the same name in another sheet', [entry(SHEET)], [entry(OTHER_SHEET)], false],
  ['a property switched off', [entry(SHEET), {}], [entry(SHEET), { top: undefined }], false],
  ['functions as inputs', [entry(SHEET, () => 1)], [entry(SHEET, () => 2)], false],
])('%s', (_, first, second, isShared) => {
  const { registry } = setUp();
  expect(registry.addStyles(first) === registry.addStyles(second)).toBe(isShared);
});

test('after a change of theme or window, classes are worked out again', () => {
  const { registry, forget } = setUp();
  const before = registry.addStyles([entry(SHEET)]);
  forget();
  expect(registry.addStyles([entry(SHEET)])).not.toBe(before);
});
