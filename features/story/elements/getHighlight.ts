import type { CmsStoryElement } from "../../../data/records/story";

const toText = (value: unknown) => (typeof value === "string" ? value : "");

/** The words that an element lifts out of the story, and whose they are. */
export const getHighlight = ({ metadata }: CmsStoryElement) => ({
  content: toText(metadata?.content),
  attribution: toText(metadata?.attribution),
});
