import { isFields, own, type Fields } from "./fields";
import { keepSame } from "./keepSame";
import type { ReducerTask } from "./mergeTask";

/** How a service gives a list in pages. Its answers hold the rows as `items`. */
export interface Pages {
  /** How many rows a whole page has. */
  size: number;
  /** The field that tells rows apart: "id" unless the service calls it otherwise. */
  id?: string;
  /**
   * No row may be missing, as in what a reader saved. Otherwise rows keep their places when the first page comes anew, as
   * in news, and some may be left out. Its answers tell as `count` how many there are.
   */
  isWhole?: true;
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

/** How many rows there are in all, where the answer tells. */
function totalOf(data: unknown, { isWhole }: Pages) {
  const total = isWhole ? own(data, "count") : (own(data, "total") ?? own(data, "total-count"));
  return typeof total === "number" ? total : undefined;
}

/** A page that isn't full is the last one, unless the answer knows of more. */
export const isLastPage = (answer: unknown, pages: Pages) =>
  totalOf(answer, pages) === undefined && rowsOf(answer).length < pages.size;

/** A further page goes on with the list. One that brings nothing new ends it, however many rows there are said to be. */
export const addPage = (pages: Pages): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const held = rowsOf(oldData);
    const items = joinRows(held, rowsOf(newData), pages.id ?? "id");
    return {
      data: { ...fieldsOf(newData), items },
      infiniteEnd: items.length === held.length || isLastPage(newData, pages),
    };
  },
});

/**
 * A list with other rows than its service gave. It goes on from the page that the next row is on: rows that come again
 * are told apart by their id, and none is left out.
 */
export const withRows = (data: unknown, items: readonly unknown[], { size }: Pages, hasMore: boolean) => ({
  ...fieldsOf(data),
  items,
  next_page: hasMore ? Math.floor(items.length / size) + 1 : undefined,
});

/** What is held goes on after the last row that has come anew. Where they don't meet, the list begins again. */
const joinFirstPage = (pages: Pages): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { id = "id" } = pages;
    const first = rowsOf(newData);
    const held = rowsOf(oldData);
    const ids = first.map((row) => own(row, id));
    const meeting = held.findIndex((row) => own(row, id) === ids.at(-1));
    const below = held.slice(meeting + 1).filter((row) => !ids.includes(own(row, id)));
    const items = [...first, ...below];
    const count = Number(own(newData, "count"));
    const isJoined = meeting >= 0 && items.length <= count;
    const data = isJoined ? withRows(newData, items, pages, items.length < count) : newData;
    return { data: keepSame(oldData, data), infiniteEnd: false };
  },
});

/** The first page anew: what was held below it stays, and so does the place from which the list goes on. */
const replaceFirstPage = (pages: Pages): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { size, id = "id" } = pages;
    const first = rowsOf(newData);
    const ids = new Set(first.map((row) => own(row, id) ?? row));
    const below = rowsOf(oldData)
      .slice(size)
      .filter((row) => !ids.has(own(row, id) ?? row));
    if (!below.length) return { data: newData, infiniteEnd: isLastPage(newData, pages) };
    const { next_page } = fieldsOf(oldData);
    const rest = { ...fieldsOf(newData), ...(next_page !== undefined && { next_page }) };
    return { data: { ...rest, items: [...first, ...below] } };
  },
});

export const renewFirstPage = (pages: Pages) => (pages.isWhole ? joinFirstPage(pages) : replaceFirstPage(pages));

/** Where the next page of a list begins, or null when there is none. A service that names its next page is believed. */
export function nextPage(data: unknown, pages: Pages, isAtEnd = false): { offset: number; page: number } | null {
  const offset = rowsOf(data).length;
  if (!offset) return null;
  if (isFields(data) && "next_page" in data) {
    const page = Number(data.next_page);
    return page ? { offset, page } : null;
  }
  const hasMore = !isAtEnd && offset < (totalOf(data, pages) ?? Infinity);
  return hasMore ? { offset, page: Math.floor(offset / pages.size) + 1 } : null;
}
