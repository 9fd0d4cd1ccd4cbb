import { isFields, own, type Fields } from "./fields";
import type { ReducerTask } from "./mergeTask";

/** How a service gives a list in pages. Its answers hold the rows as `items`. */
export interface Pages {
  /** How many rows a whole page has. */
  size: number;
  /** The field that tells rows apart: "id" unless the service calls it otherwise. */
  id?: string;
}

export const rowsOf = (data: unknown): readonly unknown[] => {
  const items = own(data, "items");
  return Array.isArray(items) ? items : [];
};

/** Rows that come again, since the list has moved meanwhile, take the place that they had. */
function joinRows(held: readonly unknown[], added: readonly unknown[], id: string) {
  const newest = new Map(added.map((row) => [own(row, id) ?? row, row]));
  const kept = held.map((row) => {
    const key = own(row, id) ?? row;
    const again = newest.get(key);
    newest.delete(key);
    return again ?? row;
  });
  return [...kept, ...newest.values()];
}

const fieldsOf = (data: unknown): Fields => (isFields(data) ? data : {});

/** A further page goes on with the list. */
export const addPage = ({ size, id = "id" }: Pages): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const page = rowsOf(newData);
    return {
      data: { ...fieldsOf(newData), items: joinRows(rowsOf(oldData), page, id) },
      infiniteEnd: page.length < size,
    };
  },
});

/** The first page anew: what was held below it stays, and so does the place from which the list goes on. */
export const renewFirstPage = ({ size, id = "id" }: Pages): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const first = rowsOf(newData);
    const ids = new Set(first.map((row) => own(row, id) ?? row));
    const below = rowsOf(oldData)
      .slice(size)
      .filter((row) => !ids.has(own(row, id) ?? row));
    if (!below.length) return { data: newData, infiniteEnd: first.length < size };
    const { next_page } = fieldsOf(oldData);
    const rest = { ...fieldsOf(newData), ...(next_page !== undefined && { next_page }) };
    return { data: { ...rest, items: [...first, ...below] } };
  },
});

/** Where the next page of a list begins, or null when there is none. */
export function nextPage(data: unknown, { size }: Pages, isAtEnd = false): { offset: number; page: number } | null {
  const offset = rowsOf(data).length;
  if (!offset) return null;
  if (isFields(data) && "next_page" in data) {
    const page = Number(data.next_page);
    return page ? { offset, page } : null;
  }
  const total = own(data, "total") ?? own(data, "total-count");
  const hasMore = typeof total === "number" ? offset < total : !isAtEnd;
  return hasMore ? { offset, page: Math.floor(offset / size) + 1 } : null;
}
