import { isPlainObject, getField } from "./plainObject";

/** Returns a function that finds the previous version of a row by its id, or by its index if it has no id. */
const createRowMatcher = (previous: readonly unknown[]) => {
  const byId = new Map(previous.map((row) => [getField(row, "id"), row]));
  return (row: unknown, index: number) => (isPlainObject(row) && "id" in row ? byId.get(row.id) : previous[index]);
};

/** Returns the new data, but with the previous objects where nothing has changed, to avoid re-renders. */
export function reuseUnchanged<Data>(previous: unknown, next: Data): Data {
  if (Array.isArray(previous) && Array.isArray(next)) {
    const findPrevious = createRowMatcher(previous);
    const mergedRows = next.map((row, index) => reuseUnchanged(findPrevious(row, index), row));
    const isUnchanged =
      mergedRows.length === previous.length && mergedRows.every((row, index) => row === previous[index]);
    return (isUnchanged ? previous : mergedRows) as Data;
  }
  if (isPlainObject(previous) && isPlainObject(next)) {
    const mergedEntries = Object.entries(next).map(
      ([name, value]) => [name, reuseUnchanged(getField(previous, name), value)] as const,
    );
    const isUnchanged =
      mergedEntries.length === Object.keys(previous).length &&
      mergedEntries.every(([name, value]) => name in previous && value === previous[name]);
    return (isUnchanged ? previous : Object.fromEntries(mergedEntries)) as Data;
  }
  return next;
}
