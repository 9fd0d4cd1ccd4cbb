import type { CmsCollection, CollectionItem } from "../../data/records/collection";
import { toVideoCollectionsBySlug } from "./toVideoCollectionsBySlug";

const createStories = (count: number): CollectionItem[] =>
  Array.from({ length: count }, (_, id) => ({ id: String(id), type: "story", story: { id: String(id) } }));
const createRow = (slug: string, items?: readonly CollectionItem[]) =>
  ({ id: slug, slug, name: slug, type: "collection", items }) as const;
const createPage = (...items: CollectionItem[]): CmsCollection => ({ id: 1, slug: "app-home", name: "Home", items });

test("lists shows before the latest stories on the video page", () => {
  const videoShows = {
    ...createRow("our-shows", [createRow("boots-on", createStories(20)), ...createStories(1)]),
    id: "shows",
  };
  const results = toVideoCollectionsBySlug("tv", createPage(...createStories(8), videoShows));
  expect(results.tv?.items?.map(({ id }) => id)).toEqual(["shows", "0", "1", "2", "3", "4", "5"]);
  expect(results["our-shows"]?.items).toHaveLength(1);
  expect(results["boots-on"]?.items).toHaveLength(12);
  expect(toVideoCollectionsBySlug("tv", null)).toEqual({ tv: { items: [] } });
});
