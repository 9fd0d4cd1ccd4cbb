import type { PodcastPage } from "./podcast";
import type { CmsStory } from "./story";

/** A story that the reader saved, whole as it was then. */
export interface BookmarkRecord {
  id: string;
  story_id: string;
  story_detail: CmsStory;
  is_bookmarked?: boolean;
}

/** A story that the reader opened. */
export interface ReadStoryRecord {
  id: string;
  story_id: string;
  story_detail: { story: CmsStory };
}

export interface LibraryPage<Row> extends PodcastPage<Row> {
  /** How many rows there are in all. */
  count?: number;
}
