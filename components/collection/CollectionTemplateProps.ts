import type { CmsCollection, StoryItem } from "../../data/records/collection";
import type { CmsStory } from "../../data/records/story";
import type { PlayStoryHandler } from "../story/StoryPlayButton";

/** What a layout template is given to draw a collection as a row. */
export interface CollectionTemplateProps {
  /** The row as its page lists it: its name and slug. */
  collection?: Partial<CmsCollection>;
  /** The same collection with its members. */
  data?: Partial<CmsCollection>;
  onCardPress?: (pressed: { story: CmsStory | StoryItem }) => void;
  /** Plays the episode of a story that has one. */
  onPlay?: PlayStoryHandler;
  onTitlePress?: (pressed: { collection: Partial<CmsCollection> }) => void;
  /** The row is the first of its page. */
  isFirst?: boolean;
}
