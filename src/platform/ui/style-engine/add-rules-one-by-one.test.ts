import { addRulesOneByOne, type EngineRegistry } from './add-rules-one-by-one';

function setUp() {
  const css: EngineRegistry['css'] = {
    mainMap: new Map(),
    mqMap: new Map(),
    themesCSS: new Map(),
    add: (hash, style) => css.mainMap.set('', new Map([[hash, new Map(Object.entries(style))]])),
    recreate() {},
    reset: () => css.mainMap.clear(),
  };
  const registry = { css } as EngineRegistry;
  const cssRules: { cssText: string }[] = [];
  const sheet = {
    cssRules,
    insertRule(cssText: string) {
      if (cssText.includes('::unknown')) throw new SyntaxError(cssText);
      return cssRules.push({ cssText }) - 1;
    },
    deleteRule: (index: number) => cssRules.splice(index, 1),
  };
  addRulesOneByOne(registry, sheet as unknown as CSSStyleSheet);
  return { registry, rules: () => cssRules.map(({ cssText }) => cssText) };
}

test('a class that comes again replaces its own rule and no other', () => {
  const { registry, rules } = setUp();
  registry.applyStyles('sheet', { maxHeight: '915px' });
  registry.applyStyles('card', { color: 'red', width: undefined });
  registry.applyStyles('card::unknown', { color: 'blue' });
  registry.applyStyles('sheet', { maxHeight: '412px' });

  expect(rules()).toEqual(['.card{color:red;}', '.sheet{max-height:412px;}']);
});
