/** Ignores inherited properties, so that names from services and links, such as "constructor", are safe. */
export const lookUp = <Value>(table: Readonly<Record<string, Value>>, name: string | number | null | undefined) =>
  name != null && Object.hasOwn(table, name) ? table[name] : undefined;
