import type { CmsCard, CmsStory, CmsStoryElement } from "../../../data/records/story";

/** Props of all story elements. */
export interface ElementProps {
  element: CmsStoryElement;
  story: Partial<CmsStory>;
  card: CmsCard;
  /** Position among the card's elements of the same type, starting at 1. */
  count: number;
  isSubscribbedUser: boolean;
  /** The element is next to the card's marker, such as its list number. */
  isBesideMarker: boolean;
}
