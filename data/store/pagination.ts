import type { ReducerTask } from "./mergeTask";
import { isPlainObject, getField, type PlainObject } from "./plainObject";
import { reuseUnchanged } from "./reuseUnchanged";

/** How a service gives a list in pages. Its answers hold the rows as `items`. */
export interface Pagination {
  /** How many rows a whole page has. */
  size: number;
  /** The field that tells rows apart: "id" unless the service calls it otherwise. */
  id?: string;
  /**
   * No row may be missing, as in what a reader saved. Otherwise rows keep their places when the first page comes anew, as
   * in news, and some may be left out. Its answers tell as `count` how many there are.
   */
  isComplete?: true;
}

export const getRows = (data: unknown): readonly unknown[] => {
  const items = getField(data, "items");
  return Array.isArray(items) ? items : [];
};

/** Rows that come again, since the list has moved meanwhile, take the place that they had. */
function mergeRows(current: readonly unknown[], added: readonly unknown[], id: string) {
  const addedById = new Map(added.map((row) => [getField(row, id) ?? row, row]));
  const updated = current.map((row) => {
    const key = getField(row, id) ?? row;
    const newer = addedById.get(key);
    addedById.delete(key);
    return newer ?? row;
  });
  return [...updated, ...addedById.values()];
}

const toPlainObject = (data: unknown): PlainObject => (isPlainObject(data) ? data : {});

/** How many rows there are in all, where the answer tells. */
function getTotal(data: unknown, { isComplete }: Pagination) {
  const total = isComplete ? getField(data, "count") : (getField(data, "total") ?? getField(data, "total-count"));
  return typeof total === "number" ? total : undefined;
}

/** A page that isn't full is the last one, unless the answer knows of more. */
export const isLastPage = (data: unknown, pagination: Pagination) =>
  getTotal(data, pagination) === undefined && getRows(data).length < pagination.size;

/** A further page goes on with the list. One that brings nothing new ends it, however many rows there are said to be. */
export const appendPage = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const current = getRows(oldData);
    const items = mergeRows(current, getRows(newData), pagination.id ?? "id");
    return {
      data: { ...toPlainObject(newData), items },
      infiniteEnd: items.length === current.length || isLastPage(newData, pagination),
    };
  },
});

/**
 * A list with other rows than its service gave. It goes on from the page that the next row is on: rows that come again
 * are told apart by their id, and none is left out.
 */
export const withRows = (data: unknown, items: readonly unknown[], { size }: Pagination, hasMore: boolean) => ({
  ...toPlainObject(data),
  items,
  next_page: hasMore ? Math.floor(items.length / size) + 1 : undefined,
});

/** What is held goes on after the last row that has come anew. Where they don't meet, the list begins again. */
const joinFirstPage = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { id = "id" } = pagination;
    const firstPage = getRows(newData);
    const current = getRows(oldData);
    const ids = firstPage.map((row) => getField(row, id));
    const overlapIndex = current.findIndex((row) => getField(row, id) === ids.at(-1));
    const rowsBelow = current.slice(overlapIndex + 1).filter((row) => !ids.includes(getField(row, id)));
    const items = [...firstPage, ...rowsBelow];
    const count = Number(getField(newData, "count"));
    const isJoined = overlapIndex >= 0 && items.length <= count;
    const data = isJoined ? withRows(newData, items, pagination, items.length < count) : newData;
    return { data: reuseUnchanged(oldData, data), infiniteEnd: false };
  },
});

/** The first page anew: what was held below it stays, and so does the place from which the list goes on. */
const replaceFirstPage = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { size, id = "id" } = pagination;
    const firstPage = getRows(newData);
    const ids = new Set(firstPage.map((row) => getField(row, id) ?? row));
    const rowsBelow = getRows(oldData)
      .slice(size)
      .filter((row) => !ids.has(getField(row, id) ?? row));
    if (!rowsBelow.length) return { data: newData, infiniteEnd: isLastPage(newData, pagination) };
    const { next_page } = toPlainObject(oldData);
    const rest = { ...toPlainObject(newData), ...(next_page !== undefined && { next_page }) };
    return { data: { ...rest, items: [...firstPage, ...rowsBelow] } };
  },
});

export const refreshFirstPage = (pagination: Pagination) =>
  pagination.isComplete ? joinFirstPage(pagination) : replaceFirstPage(pagination);

/** Where the next page of a list begins, or null when there is none. A service that names its next page is believed. */
export function getNextPage(
  data: unknown,
  pagination: Pagination,
  isAtEnd = false,
): { offset: number; page: number } | null {
  const offset = getRows(data).length;
  if (!offset) return null;
  if (isPlainObject(data) && "next_page" in data) {
    const page = Number(data.next_page);
    return page ? { offset, page } : null;
  }
  const hasMore = !isAtEnd && offset < (getTotal(data, pagination) ?? Infinity);
  return hasMore ? { offset, page: Math.floor(offset / pagination.size) + 1 } : null;
}
