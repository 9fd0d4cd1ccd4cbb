/** For names that come from outside: "constructor" must miss. */
export const lookUp = <Value>(table: Readonly<Record<string, Value>>, name: string | number | null | undefined) =>
  name != null && Object.hasOwn(table, name) ? table[name] : undefined;
