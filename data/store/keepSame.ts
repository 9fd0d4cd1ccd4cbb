import { isFields, own } from "./fields";

/** Rows are told apart by their id, since newer ones push them on; other lists by their places. */
const rowsLike = (held: readonly unknown[]) => {
  const byId = new Map(held.map((row) => [own(row, "id"), row]));
  return (row: unknown, place: number) => (isFields(row) && "id" in row ? byId.get(row.id) : held[place]);
};

/** A new answer in which whatever says the same as before is the same: what shows it need not be drawn again. */
export function keepSame<Data>(held: unknown, next: Data): Data {
  if (Array.isArray(held) && Array.isArray(next)) {
    const like = rowsLike(held);
    const kept = next.map((row, place) => keepSame(like(row, place), row));
    const isSame = kept.length === held.length && kept.every((row, place) => row === held[place]);
    return (isSame ? held : kept) as Data;
  }
  if (isFields(held) && isFields(next)) {
    const kept = Object.entries(next).map(([name, value]) => [name, keepSame(own(held, name), value)] as const);
    const isSame =
      kept.length === Object.keys(held).length && kept.every(([name, value]) => name in held && value === held[name]);
    return (isSame ? held : Object.fromEntries(kept)) as Data;
  }
  return next;
}
