/** Declarations by class name, by media query; "" stands for no query. */
type Rules = Map<string, Map<string, Map<string, unknown>>>;

/** The inner parts of Unistyles that are replaced here. Look at them again with each new version. */
export type EngineRegistry = {
  connect(element: HTMLElement, hash: string): void;
  remove(element: HTMLElement, hash: string): Promise<boolean>;
  applyStyles(hash: string, style: object): void;
  css: {
    mainMap: Rules;
    mqMap: Rules;
    themesCSS: Map<string, string>;
    add(hash: string, style: object): void;
    recreate(): void;
    reset(): void;
  };
};

type Sheet = Pick<CSSStyleSheet, 'cssRules' | 'insertRule' | 'deleteRule'>;

const KEPT = Promise.resolve(false);

const hyphenate = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

function printRules(rules: Rules): string[] {
  return [...rules].flatMap(([query, classes]) =>
    [...classes].map(([name, declarations]) => {
      const body = [...declarations]
        .map(([property, value]) => (value === undefined ? '' : `${hyphenate(property)}:${value};`))
        .join('');
      return query ? `${query}{.${name}{${body}}}` : `.${name}{${body}}`;
    }),
  );
}

function insertRule(sheet: Sheet, text: string): CSSRule | undefined {
  try {
    return sheet.cssRules[sheet.insertRule(text, sheet.cssRules.length)];
  } catch {
    // A selector that this browser does not know, which it would skip in a style sheet's text too.
    return undefined;
  }
}

/**
 * Unistyles writes its whole style sheet anew for every class that comes or goes, and the browser then styles
 * the whole page anew. Here a class is added once and stays. Remove this when Unistyles adds rules one by one.
 */
export function addRulesOneByOne(registry: EngineRegistry, sheet: Sheet): void {
  const { css } = registry;
  const inserted = new Map<string, (CSSRule | undefined)[]>();

  css.recreate = () => {};

  registry.applyStyles = (hash, style) => {
    // A class comes a second time when the window or the theme that it depends on has changed.
    for (const rule of inserted.get(hash) ?? []) {
      if (rule) sheet.deleteRule(Array.from(sheet.cssRules).indexOf(rule));
    }
    css.reset();
    css.add(hash, style);
    const texts = [...printRules(css.mainMap), ...printRules(css.mqMap)];
    inserted.set(
      hash,
      texts.map((text) => insertRule(sheet, text)),
    );
  };

  // Classes are never removed, so their elements need no list. That list also kept closed screens in memory.
  registry.connect = () => {};
  registry.remove = () => KEPT;
}
