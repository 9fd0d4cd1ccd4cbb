import type { FollowItem, FollowPage } from "../../data/records/follow";
import { followKinds, type FollowType } from "./followKinds";

export interface FollowList {
  followType: FollowType;
  result: {
    data: FollowPage;
    loader: boolean;
    /** HTTP status of the last request if it failed, or 0 if there was no response. */
    httpErrorStatus?: number;
  };
  fetchPage: (options: {
    /** True if the user has pulled to refresh. */
    refresh?: boolean;
    /** True to fetch the next page. Otherwise, fetches the first page. */
    isInfinite?: boolean;
  }) => void;
  title?: string;
  /**
   * Accessibility texts of the "Load more" button. Without these texts, the list has no button and loads the next page
   * when the user scrolls to the end.
   */
  loadMoreButtonTexts?: { label: string; loading?: string; hint: string };
}

export interface EntryRow {
  kind: "entry";
  followType: FollowType;
  item: FollowItem;
}
/** A row that isn't an entry: the title, the empty state or the "Load more" button of a list. */
export interface ExtraRow {
  kind: "title" | "empty" | "more";
  followType: FollowType;
  list: FollowList;
}

const entryRowCache = new WeakMap<FollowItem, EntryRow>();

/** Returns the same object for an unchanged item, so that its row doesn't re-render. */
function getEntryRow(followType: FollowType, item: FollowItem) {
  const row = entryRowCache.get(item) ?? { kind: "entry", followType, item };
  entryRowCache.set(item, row);
  return row;
}

/** Converts a list to rows of the screen's single `FlatList`. */
export function toFollowRows(list: FollowList): readonly (EntryRow | ExtraRow)[] {
  const { followType, title, loadMoreButtonTexts, result } = list;
  const { items = [], next_page } = result.data;
  const getExtraRows = (kind: ExtraRow["kind"], isShown: unknown): ExtraRow[] =>
    isShown ? [{ kind, followType, list }] : [];
  return [
    ...getExtraRows("title", title),
    ...items.map((item) => getEntryRow(followType, item)),
    ...getExtraRows("empty", !items.length),
    ...getExtraRows("more", items.length && loadMoreButtonTexts && next_page),
  ];
}

export const getRowKey = (row: EntryRow | ExtraRow) =>
  `${row.followType} ${row.kind === "entry" ? row.item[followKinds[row.followType].idField] : row.kind}`;
