import type { CollectionItem } from "../../data/records/collection";
import { getEditionStories } from "./getEditionStories";

const story = (id: string, url?: string): CollectionItem => ({ id, type: "story", story: { id, url } });
const items = [
  story("english", "/news/a"),
  story("hindi", "/hindi/b"),
  story("nowhere"),
  { type: "collection", id: 4, slug: "c", name: "C" } as const,
];

test.each([
  ["all-stories", "en", ["english", "nowhere"]],
  ["latest-stories", "hi", ["hindi"]],
  ["latest-stories", "en", ["english", "hindi", "nowhere"]],
  ["top-stories", "hi", ["english", "hindi", "nowhere"]],
])("%s in the %s edition", (slug, language, shown) => {
  expect(getEditionStories(slug, { items }, language).map(({ id }) => id)).toEqual(shown);
  expect(getEditionStories(slug, undefined, language)).toEqual([]);
});
