import type { CmsCollection, StoryItem } from "../../data/records/collection";
import type { CmsStory } from "../../data/records/story";
import type { PlayStoryHandler } from "../story/StoryPlayButton";

/** Props of the layout templates, which render a collection as a section of a page. */
export interface CollectionTemplateProps {
  /** The collection as the page lists it: name and settings, but no items. */
  collection?: Partial<CmsCollection>;
  /** The same collection with its items, such as stories. */
  data?: Partial<CmsCollection>;
  onCardPress?: (pressedItem: { story: CmsStory | StoryItem }) => void;
  /** Plays the story's podcast episode. */
  onPlay?: PlayStoryHandler;
  onTitlePress?: (pressedItem: { collection: Partial<CmsCollection> }) => void;
  /** First section of the page. */
  isFirst?: boolean;
}
