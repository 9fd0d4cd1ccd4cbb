/** Looks up a name that comes from a service or a link. Ignores inherited properties, such as "constructor". */
export const lookUp = <Value>(table: Readonly<Record<string, Value>>, name: string | number | null | undefined) =>
  name != null && Object.hasOwn(table, name) ? table[name] : undefined;
