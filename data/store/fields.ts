export type Fields = Readonly<Record<string, unknown>>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Names come from outside: "constructor" must miss. */
export const own = (fields: unknown, name: string): unknown =>
  isFields(fields) && Object.hasOwn(fields, name) ? fields[name] : undefined;

export const getIn = (value: unknown, path: readonly string[]) => path.reduce<unknown>(own, value);

/** A copy in which the value at the path has changed. */
export function changeIn(value: unknown, path: readonly string[], change: (held: unknown) => unknown): unknown {
  const [name, ...rest] = path;
  if (name === undefined) return change(value);
  const fields = isFields(value) ? value : {};
  return { ...fields, [name]: changeIn(own(fields, name), rest, change) };
}
