import type { CmsCard, CmsStory, CmsStoryElement } from "../../../data/records/story";

export interface ElementProps {
  element: CmsStoryElement;
  story: Partial<CmsStory>;
  /** Part of the story's text that contains the element. */
  card: CmsCard;
  /** Position among the card's elements of the same type, starting at 1. */
  count: number;
  isSubscribbedUser: boolean;
  /** True if the element is next to the card's marker, such as a list number. */
  isBesideMarker: boolean;
}
