import { lookUp } from "../utilities/lookUp";

export type Fields = Readonly<Record<string, unknown>>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** The field of a value that may be anything. */
export const own = (value: unknown, name: string): unknown => (isFields(value) ? lookUp(value, name) : undefined);

export const getIn = (value: unknown, path: readonly string[]) => path.reduce<unknown>(own, value);

/** A copy in which the value at the path has changed. */
export function changeIn(value: unknown, path: readonly string[], change: (held: unknown) => unknown): unknown {
  const [name, ...rest] = path;
  if (name === undefined) return change(value);
  const fields = isFields(value) ? value : {};
  return { ...fields, [name]: changeIn(own(fields, name), rest, change) };
}
