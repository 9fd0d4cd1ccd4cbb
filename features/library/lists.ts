import type { BookmarkRecord, ReadStoryRecord } from "../../data/records/library";
import { readerNow } from "../../data/session/useReader";
import { applyTasks } from "../../data/store/calls";
import { changeIn, own } from "../../data/store/fields";
import { rowsOf, withRows } from "../../data/store/pages";
import { restoreCopy, storeCopy } from "../../data/store/storedCopy";
import { withoutNulls } from "../../data/utilities/withoutNulls";

export const pages = { size: 5, isWhole: true } as const;

/** A row by which a story is found, but not read. */
const withoutText =
  (...story: readonly string[]) =>
  (row: unknown) =>
    changeIn(row, [...story, "cards"], () => undefined);

/** The reader's lists of stories: where each is held, and how much of it the phone keeps for when there is no signal. */
export const savedStories = {
  key: "GET_BOOKMARK_LIST_API",
  copy: "saved_shows",
  beginning: { most: 15, pages, shorten: withoutText("story_detail"), isShownMeanwhile: true },
} as const;
export const readStories = {
  key: "GET_READ_STORY_LIST_API",
  copy: "recenty_read",
  beginning: { most: 10, pages, shorten: withoutText("story_detail", "story"), isShownMeanwhile: true },
} as const;

type List = typeof savedStories | typeof readStories;
type Row = BookmarkRecord | ReadStoryRecord;

/** A page of either list, as its service counts them. */
export const pageOf = (page: number) => ({ request: { query: { page, items: pages.size } } });

async function changeRows({ key, copy, beginning }: List, change: (rows: readonly Row[]) => Row[], more?: number) {
  await restoreCopy(key, copy, beginning);
  if (!readerNow().isSignedIn) return;
  applyTasks(key, {
    task: {
      name: "Callback-Handler",
      callback({ oldData }) {
        const held = rowsOf(oldData) as readonly Row[];
        const rows = change(held);
        const count = Number(own(oldData, "count") ?? 0) + (more ?? rows.length - held.length);
        const list = withRows(oldData, rows, pages, Boolean(own(oldData, "next_page")));
        return { data: { ...list, count: Math.max(0, count) } };
      },
    },
  });
  await storeCopy(key, copy, beginning);
}

/**
 * Puts a story first, also where it stood further down. The phone has it from now on, whichever screen is open. Where
 * the service took the story without a word, it comes with the list.
 */
export async function putFirst(list: List, row: Row | null | undefined) {
  if (row) await changeRows(list, (rows) => [withoutNulls(row), ...rows.filter(({ id }) => id !== row.id)]);
}

/** The list is shorter by one, also when the story's row hadn't been fetched yet. */
export const leaveOut = (list: List, storyId: string) =>
  changeRows(list, (rows) => rows.filter(({ story_id }) => story_id !== storyId), -1);
