/** Reads one route parameter from an address: its value, or nothing when the text is not one. */
export type Field<Value> = { read(text: string): Value | undefined; isOptional?: boolean };

export const text: Field<string> = { read: (value) => value };

export const digits: Field<string> = { read: (value) => (/^\d{1,15}$/.test(value) ? value : undefined) };

export const number: Field<number> = {
  read: (value) => (value.trim() !== '' && Number.isFinite(Number(value)) ? Number(value) : undefined),
};

export const boolean: Field<boolean> = {
  read: (value) => (value === 'true' || value === 'false' ? value === 'true' : undefined),
};

export function oneOf<const Value extends string>(...values: Value[]): Field<Value> {
  return { read: (value) => values.find((allowed) => allowed === value) };
}

export function optional<Value>(field: Field<Value>): Field<Value> {
  return { ...field, isOptional: true };
}

export type Params = Record<string, unknown>;

/** The parameters that a query holds, or nothing when a required one is missing or unreadable. */
export function readFields(
  fields: Record<string, Field<unknown>>,
  query: URLSearchParams,
): Params | undefined {
  const params: Params = {};
  for (const [name, field] of Object.entries(fields)) {
    const written = query.get(name);
    const value = written === null ? undefined : field.read(written);
    if (value !== undefined) params[name] = value;
    else if (!field.isOptional) return undefined;
  }
  return params;
}

export function writeFields(fields: Record<string, Field<unknown>>, params: Params): string {
  const query = new URLSearchParams();
  for (const name of Object.keys(fields)) {
    if (params[name] != null) query.set(name, String(params[name]));
  }
  return query.toString();
}
