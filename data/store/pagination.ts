import type { ReducerTask } from "./mergePayload";
import { isPlainObject, getField, type PlainObject } from "./plainObject";
import { reuseUnchanged } from "./reuseUnchanged";

/** Settings for endpoints that return a list in pages. Each response contains its rows as `items`. */
export interface Pagination {
  /** Number of rows in a full page. */
  size: number;
  /** Field that identifies a row. Defaults to "id". */
  idField?: string;
  /**
   * Set for lists that must never lack a row, e.g. bookmarks. After a refresh, the older rows are then only kept if
   * they directly follow the new first page. Requires `count` in the responses.
   */
  isGapless?: true;
}

export const getRows = (data: unknown): readonly unknown[] => {
  const items = getField(data, "items");
  return Array.isArray(items) ? items : [];
};

/** Appends rows. Rows that are already in the list keep their place and are updated. */
function mergeRows(currentRows: readonly unknown[], addedRows: readonly unknown[], idField: string) {
  const addedRowsById = new Map(addedRows.map((row) => [getField(row, idField) ?? row, row]));
  const updatedRows = currentRows.map((row) => {
    const key = getField(row, idField) ?? row;
    const newerRow = addedRowsById.get(key);
    addedRowsById.delete(key);
    return newerRow ?? row;
  });
  return [...updatedRows, ...addedRowsById.values()];
}

const toPlainObject = (data: unknown): PlainObject => (isPlainObject(data) ? data : {});

/** Returns the total number of rows, if the response contains it. */
function getTotal(data: unknown, { isGapless }: Pagination) {
  const total = isGapless ? getField(data, "count") : (getField(data, "total") ?? getField(data, "total-count"));
  return typeof total === "number" ? total : undefined;
}

/**
 * Returns true if the page isn't full and the response doesn't contain the total number of rows. If the total is known,
 * `getNextPage` uses the total to find the last page.
 */
export const isLastPage = (data: unknown, pagination: Pagination) =>
  getTotal(data, pagination) === undefined && getRows(data).length < pagination.size;

/** Appends the next page. A page without new rows ends the list, even if the total is higher. */
export const createAppendTask = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const currentRows = getRows(oldData);
    const items = mergeRows(currentRows, getRows(newData), pagination.idField ?? "id");
    return {
      data: { ...toPlainObject(newData), items },
      infiniteEnd: items.length === currentRows.length || isLastPage(newData, pagination),
    };
  },
});

/**
 * Replaces the rows of a list, and sets `next_page` to the page that contains the next row. That page may also contain
 * rows that are already in the list; `mergeRows` removes the duplicates.
 */
export const withRows = (data: unknown, items: readonly unknown[], { size }: Pagination, hasMore: boolean) => ({
  ...toPlainObject(data),
  items,
  next_page: hasMore ? Math.floor(items.length / size) + 1 : undefined,
});

/**
 * Puts the new first page above the current rows if both have rows in common. Otherwise, replaces the whole list with
 * the new page, because rows could be missing in between.
 */
const createGaplessRefreshTask = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { idField = "id" } = pagination;
    const firstPage = getRows(newData);
    const currentRows = getRows(oldData);
    const ids = firstPage.map((row) => getField(row, idField));
    const lastSharedRowIndex = currentRows.findIndex((row) => getField(row, idField) === ids.at(-1));
    const rowsBelow = currentRows.slice(lastSharedRowIndex + 1).filter((row) => !ids.includes(getField(row, idField)));
    const items = [...firstPage, ...rowsBelow];
    const count = Number(getField(newData, "count"));
    const canKeepRowsBelow = lastSharedRowIndex >= 0 && items.length <= count;
    const data = canKeepRowsBelow ? withRows(newData, items, pagination, items.length < count) : newData;
    return { data: reuseUnchanged(oldData, data), infiniteEnd: false };
  },
});

/** Replaces the first page. Keeps the rows of the other pages and the `next_page` of the list. */
const createFirstPageTask = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { size, idField = "id" } = pagination;
    const firstPage = getRows(newData);
    const ids = new Set(firstPage.map((row) => getField(row, idField) ?? row));
    const rowsBelow = getRows(oldData)
      .slice(size)
      .filter((row) => !ids.has(getField(row, idField) ?? row));
    if (!rowsBelow.length) return { data: newData, infiniteEnd: isLastPage(newData, pagination) };
    const { next_page } = toPlainObject(oldData);
    const fields = { ...toPlainObject(newData), ...(next_page !== undefined && { next_page }) };
    return { data: { ...fields, items: [...firstPage, ...rowsBelow] } };
  },
});

export const createRefreshTask = (pagination: Pagination) =>
  pagination.isGapless ? createGaplessRefreshTask(pagination) : createFirstPageTask(pagination);

/**
 * Returns where the next page starts, or null after the last page. Uses `next_page` if the response contains it,
 * otherwise the number of loaded rows.
 */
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
