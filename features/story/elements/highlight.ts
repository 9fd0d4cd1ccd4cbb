import type { CmsStoryElement } from "../../../data/records/story";

const textOf = (value: unknown) => (typeof value === "string" ? value : "");

/** The words that an element lifts out of the story, and whose they are. */
export const highlight = ({ metadata }: CmsStoryElement) => ({
  content: textOf(metadata?.content),
  attribution: textOf(metadata?.attribution),
});
