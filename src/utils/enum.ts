/** The member of a constant table whose value is written exactly like the text. */
export function stringToEnum<Value extends string | number>(
  text: string | null | undefined,
  table: Readonly<Record<string, Value>>,
): Value | undefined {
  return Object.values(table).find((value) => String(value) === text);
}
