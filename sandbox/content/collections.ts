import { createCollection, type SampleCollection } from "./builders/collection";
import { campaignCollections } from "./campaigns";
import { englishHomeCollections } from "./englishHome";
import { hindiHomeCollections } from "./hindiHome";
import { createScreenCollections } from "./screenCollections";
import { englishSections, hindiSections } from "./sections";
import { stories } from "./stories";

const getSectionStoryIds = (sectionId: number) =>
  stories.filter(({ sections = [] }) => sections.some(({ id }) => id === sectionId)).map(({ id }) => id);

/** A collection with the stories of each section, latest first. The items in the app's menu open them. */
const sectionCollections = [...englishSections, ...hindiSections].map(({ id, slug, name }) =>
  createCollection({ slug, name, stories: getSectionStoryIds(id) }),
);

export const collectionList: readonly SampleCollection[] = [
  ...englishHomeCollections,
  ...hindiHomeCollections,
  ...createScreenCollections(stories),
  ...campaignCollections,
  ...sectionCollections,
].map((sampleCollection, i) => ({ id: 5001 + i, ...sampleCollection }));

export const collections: Readonly<Record<string, SampleCollection>> = Object.fromEntries(
  collectionList.map((sampleCollection) => [sampleCollection.slug, sampleCollection]),
);
