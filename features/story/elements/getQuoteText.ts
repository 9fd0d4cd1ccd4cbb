import type { CmsStoryElement } from "../../../data/records/story";

const toText = (value: unknown) => (typeof value === "string" ? value : "");

/** Returns the text of a quote or fact, and its source. */
export const getQuoteText = ({ metadata }: CmsStoryElement) => ({
  content: toText(metadata?.content),
  attribution: toText(metadata?.attribution),
});
