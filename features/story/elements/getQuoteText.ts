import type { CmsStoryElement } from "../../../data/records/story";

const toText = (value: unknown) => (typeof value === "string" ? value : "");

/** Returns the text of a quote or a highlighted fact, and the person or source to which it is attributed. */
export const getQuoteText = ({ metadata }: CmsStoryElement) => ({
  content: toText(metadata?.content),
  attribution: toText(metadata?.attribution),
});
