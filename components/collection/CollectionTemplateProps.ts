import type { CmsCollection, StoryItem } from "../../data/records/collection";
import type { CmsStory } from "../../data/records/story";
import type { PlayStoryHandler } from "../story/StoryPlayButton";

/** Props of the layout templates, which render a collection as a section of a page. */
export interface CollectionTemplateProps {
  /** Entry in the page's list of collections. Doesn't include the collection's items. */
  collection?: Partial<CmsCollection>;
  /** The same collection, including its items. */
  data?: Partial<CmsCollection>;
  onCardPress?: (target: { story: CmsStory | StoryItem }) => void;
  /** Plays the story's podcast episode. */
  onPlay?: PlayStoryHandler;
  onTitlePress?: (target: { collection: Partial<CmsCollection> }) => void;
  /** First section of the page. */
  isFirst?: boolean;
}
