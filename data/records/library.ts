import type { ListPage } from "./podcast";
import type { CmsStory } from "./story";

/** A bookmark, with a copy of the story from the time when it was saved. */
export interface BookmarkRecord {
  id: string;
  story_id: string;
  story_detail: CmsStory;
  is_bookmarked?: boolean;
}

/** A story that the user has read: an entry of the reading history. */
export interface ReadStoryRecord {
  id: string;
  story_id: string;
  story_detail: { story: CmsStory };
}

/** One page of the paginated list of bookmarks or read stories. */
export interface LibraryPage<Row> extends ListPage<Row> {
  /** Number of rows on all pages. */
  count?: number;
}
