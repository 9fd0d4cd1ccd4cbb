import type { ReducerTask } from "./applyReducerTask";
import { isPlainObject, getField, type PlainObject } from "./plainObject";
import { reuseUnchanged } from "./reuseUnchanged";

/** Settings for endpoints that return a list in pages. Each response contains its rows as `items`. */
export interface Pagination {
  /** Number of rows in a full page. */
  size: number;
  /** Field that identifies a row. Defaults to "id". */
  idField?: string;
  /**
   * Set this for lists in which users would notice a missing row, e.g. bookmarks. A refresh only fetches the first
   * page. If rows could be missing between this page and the later pages, the later pages are removed, and fetched
   * again when the user scrolls down. Responses must contain the total number of rows as `count`.
   */
  shouldAvoidMissingRows?: true;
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
function getTotal(data: unknown, { shouldAvoidMissingRows }: Pagination) {
  const total = shouldAvoidMissingRows
    ? getField(data, "count")
    : (getField(data, "total") ?? getField(data, "total-count"));
  return typeof total === "number" ? total : undefined;
}

/**
 * Returns true if the response has fewer rows than a full page and doesn't contain the total number of rows. The list
 * then ends with this page. If the total is known, `getNextPage` uses the total to find the end.
 */
export const isShortPageWithoutTotal = (data: unknown, pagination: Pagination) =>
  getTotal(data, pagination) === undefined && getRows(data).length < pagination.size;

/**
 * Creates a reducer task that appends the next page to the list. A page without new rows ends the list, even if the
 * total is higher.
 */
export const createAppendPageTask = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const currentRows = getRows(oldData);
    const items = mergeRows(currentRows, getRows(newData), pagination.idField ?? "id");
    return {
      data: { ...toPlainObject(newData), items },
      infiniteEnd: items.length === currentRows.length || isShortPageWithoutTotal(newData, pagination),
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
 * Creates a reducer task that replaces the first page. Keeps the rows of later pages only if they directly follow the
 * new first page. Otherwise, rows could be missing in between.
 */
const createRefreshWithoutGapsTask = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { idField = "id" } = pagination;
    const firstPage = getRows(newData);
    const currentRows = getRows(oldData);
    const ids = firstPage.map((row) => getField(row, idField));
    /** Index of the new first page's last row in the current list, or -1. */
    const firstPageEndInCurrentRows = currentRows.findIndex((row) => getField(row, idField) === ids.at(-1));
    const laterRows = currentRows
      .slice(firstPageEndInCurrentRows + 1)
      .filter((row) => !ids.includes(getField(row, idField)));
    const items = [...firstPage, ...laterRows];
    const count = Number(getField(newData, "count"));
    const canKeepLaterRows = firstPageEndInCurrentRows >= 0 && items.length <= count;
    const data = canKeepLaterRows ? withRows(newData, items, pagination, items.length < count) : newData;
    return { data: reuseUnchanged(oldData, data), infiniteEnd: false };
  },
});

/**
 * Creates a reducer task that replaces the first page. Keeps the rows of later pages and the `next_page` of the list.
 */
const createReplaceFirstPageTask = (pagination: Pagination): ReducerTask => ({
  name: "Callback-Handler",
  callback({ oldData, newData }) {
    const { size, idField = "id" } = pagination;
    const firstPage = getRows(newData);
    const ids = new Set(firstPage.map((row) => getField(row, idField) ?? row));
    const laterRows = getRows(oldData)
      .slice(size)
      .filter((row) => !ids.has(getField(row, idField) ?? row));
    if (!laterRows.length) return { data: newData, infiniteEnd: isShortPageWithoutTotal(newData, pagination) };
    const { next_page } = toPlainObject(oldData);
    const fields = { ...toPlainObject(newData), ...(next_page !== undefined && { next_page }) };
    return { data: { ...fields, items: [...firstPage, ...laterRows] } };
  },
});

/** Creates a reducer task that updates a list with a new response for its first page. */
export const createRefreshListTask = (pagination: Pagination) =>
  pagination.shouldAvoidMissingRows ? createRefreshWithoutGapsTask(pagination) : createReplaceFirstPageTask(pagination);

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
