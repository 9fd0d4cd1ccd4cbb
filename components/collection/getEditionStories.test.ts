import type { CollectionItem } from "../../data/records/collection";
import { getEditionStories } from "./getEditionStories";

const createStoryItem = (id: string, url?: string): CollectionItem => ({ id, type: "story", story: { id, url } });
const items = [
  createStoryItem("english", "/news/a"),
  createStoryItem("hindi", "/hindi/b"),
  createStoryItem("noUrl"),
  { type: "collection", id: 4, slug: "c", name: "C" } as const,
];

test.each([
  ["all-stories", "en", ["english", "noUrl"]],
  ["latest-stories", "hi", ["hindi"]],
  ["latest-stories", "en", ["english", "hindi", "noUrl"]],
  ["top-stories", "hi", ["english", "hindi", "noUrl"]],
])("filters %s for the %s edition", (slug, language, expectedIds) => {
  expect(getEditionStories(slug, { items }, language).map(({ id }) => id)).toEqual(expectedIds);
  expect(getEditionStories(slug, undefined, language)).toEqual([]);
});
