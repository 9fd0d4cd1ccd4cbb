import type { CmsCard, CmsStory, CmsStoryElement } from "../../../data/records/story";

/** What every renderer is given; each takes what it needs. */
export interface ElementProps {
  element: CmsStoryElement;
  story: Partial<CmsStory>;
  card: CmsCard;
  /** Of an element that points to other stories: which one of its kind in the card it is, from 1. */
  count: number;
  isSubscribbedUser: boolean;
  /** Begins beside the card's own sign, such as its number in a list. */
  isBesideMarker: boolean;
}
