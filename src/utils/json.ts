/** JSON has no `undefined`, so it can stand for "not JSON". */
function parse(text: string | null | undefined): unknown {
  if (typeof text !== 'string') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The parsed value, or null when the text is not JSON. The shape is the caller's claim and is not checked. */
export function tryParseJSON<T = unknown>(text: string | null | undefined): T | null {
  return (parse(text) ?? null) as T | null;
}

export function isValidJSON(text: string | null | undefined): boolean {
  return parse(text) !== undefined;
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
