import { campaignCollections } from "./campaigns";
import { collection, type SeedCollection } from "./desk/collection";
import { frontPage } from "./frontPage";
import { hindiFrontPage } from "./hindiFrontPage";
import { moreCollections } from "./moreCollections";
import { englishSections, hindiSections } from "./sections";
import { stories } from "./stories";

const getSectionStoryIds = (sectionId: number) =>
  stories.filter(({ sections = [] }) => sections.some(({ id }) => id === sectionId)).map(({ id }) => id);

/** The stories of each section, latest first. The menu opens these collections. */
const bySection = [...englishSections, ...hindiSections].map(({ id, slug, name }) =>
  collection({ slug, name, stories: getSectionStoryIds(id) }),
);

export const collectionList: readonly SeedCollection[] = [
  ...frontPage,
  ...hindiFrontPage,
  ...moreCollections(stories),
  ...campaignCollections,
  ...bySection,
].map((each, i) => ({ id: 5001 + i, ...each }));

export const collections: Readonly<Record<string, SeedCollection>> = Object.fromEntries(
  collectionList.map((each) => [each.slug, each]),
);
