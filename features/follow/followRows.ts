import type { FollowItem, FollowPage } from "../../data/records/follow";
import { followKinds, type FollowType } from "./followKinds";

export interface FollowList {
  followType: FollowType;
  answer: { data: FollowPage; loader: boolean; failedWith?: number };
  load: (asked: { refresh?: boolean; isInfinite?: boolean }) => void;
  title?: string;
  /** Asks for further pages, where another list follows and scrolling can't. */
  more?: { label: string; loading?: string; hint: string };
}

export interface EntryRow {
  kind: "entry";
  followType: FollowType;
  item: FollowItem;
}
export interface PartRow {
  kind: "title" | "empty" | "more";
  followType: FollowType;
  list: FollowList;
}

const entries = new WeakMap<FollowItem, EntryRow>();

/** The same as long as its entry is: what changes around it draws no row again. */
function entryRow(followType: FollowType, item: FollowItem) {
  const row = entries.get(item) ?? { kind: "entry", followType, item };
  entries.set(item, row);
  return row;
}

/** A list as rows among those of other lists. */
export function followRowsOf(list: FollowList): readonly (EntryRow | PartRow)[] {
  const { followType, title, more, answer } = list;
  const { items = [], next_page } = answer.data;
  const part = (kind: PartRow["kind"], isShown: unknown): PartRow[] => (isShown ? [{ kind, followType, list }] : []);
  return [
    ...part("title", title),
    ...items.map((item) => entryRow(followType, item)),
    ...part("empty", !items.length),
    ...part("more", items.length && more && next_page),
  ];
}

export const keyOf = (row: EntryRow | PartRow) =>
  `${row.followType} ${row.kind === "entry" ? row.item[followKinds[row.followType].id] : row.kind}`;
