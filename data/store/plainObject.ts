import { lookUp } from "../utilities/lookUp";

export type PlainObject = Readonly<Record<string, unknown>>;

export const isPlainObject = (value: unknown): value is PlainObject =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Returns undefined if the value has no such field, or is no object. */
export const getField = (value: unknown, name: string): unknown =>
  isPlainObject(value) ? lookUp(value, name) : undefined;

export const getIn = (value: unknown, path: readonly string[]) => path.reduce<unknown>(getField, value);

/** Returns a copy of the object in which the value at the path has changed. */
export function updateIn(source: unknown, path: readonly string[], change: (current: unknown) => unknown): unknown {
  const [name, ...remainingPath] = path;
  if (name === undefined) return change(source);
  const fields = isPlainObject(source) ? source : {};
  return { ...fields, [name]: updateIn(getField(fields, name), remainingPath, change) };
}
