type Style = object | false | null | undefined;
type Origin = {
  __uni__stylesheet?: object;
  __uni__key: string;
  __uni__args?: unknown[];
  __stylesheetVariants: object;
};

export type EngineShadowRegistry = {
  addStyles(styles: Style[], forChild?: boolean): object;
  getScopedTheme(): string | undefined;
};

const sheetNumbers = new Map<object | undefined, number>();

/** A style sheet's entry is known by where it comes from, and a plain style by what it says. */
function describe(style: Style): unknown {
  if (!style) return 0;
  const hidden = Object.keys(style).find((key) => key.startsWith('unistyles_'));
  if (!hidden) return style;

  const origin = (style as Record<string, Origin>)[hidden] as Origin;
  const sheet = origin.__uni__stylesheet;
  if (!sheetNumbers.has(sheet)) sheetNumbers.set(sheet, sheetNumbers.size);
  return [sheetNumbers.get(sheet), origin.__uni__key, origin.__uni__args, origin.__stylesheetVariants];
}

/** Undefined where a function is among the inputs, as its result may differ each time. */
function keyOf(styles: Style[]): string | undefined {
  let hasFunction = false;
  const key = JSON.stringify(styles.map(describe), (_, value: unknown) => {
    hasFunction ||= typeof value === 'function';
    // An entry that is undefined switches an earlier one off, so it must not vanish.
    return value === undefined ? 'undefined' : value;
  });
  return hasFunction ? undefined : key;
}

/**
 * Unistyles merges, sorts and hashes an element's styles each time it is drawn. Here that is done once for
 * each combination; the function returned forgets them all. Remove this when Unistyles remembers by itself.
 */
export function rememberClasses(registry: EngineShadowRegistry): () => void {
  const { addStyles } = registry;
  const known = new Map<string, object>();

  registry.addStyles = (styles, forChild) => {
    const key = forChild || registry.getScopedTheme() ? undefined : keyOf(styles);
    if (key === undefined) return addStyles(styles, forChild);

    const classes = known.get(key) ?? addStyles(styles);
    known.set(key, classes);
    return classes;
  };

  return () => known.clear();
}
