/*
 * Joins the collections of the home pages, screens, campaigns and sections into one numbered list,
 * and indexes that list by slug.
 */
import { createCollection, type SampleCollection } from "./builders/collection";
import { campaignCollections } from "./campaigns";
import { englishHomeCollections } from "./englishHome";
import { hindiHomeCollections } from "./hindiHome";
import { createScreenCollections } from "./screenCollections";
import { englishSections, hindiSections } from "./sections";
import { stories } from "./stories";

/**
 * Keeps the order of `stories`. A story without `sections` belongs to none.
 */
const getSectionStoryIds = (sectionId: number) =>
  stories.filter(({ sections = [] }) => sections.some(({ id }) => id === sectionId)).map(({ id }) => id);

/** One collection for each section, with its stories, latest first. The app's menu links to these collections. */
const sectionCollections = [...englishSections, ...hindiSections].map(({ id, slug, name }) =>
  createCollection({ slug, name, stories: getSectionStoryIds(id) }),
);

/**
 * Ids follow the position, from 5001, so a collection inserted early shifts the ids after it. An
 * `id` already on a collection would win, as the spread comes last.
 */
export const collectionList: readonly SampleCollection[] = [
  ...englishHomeCollections,
  ...hindiHomeCollections,
  ...createScreenCollections(stories),
  ...campaignCollections,
  ...sectionCollections,
].map((sampleCollection, i) => ({ id: 5001 + i, ...sampleCollection }));

/**
 * If two collections share a slug, the later one replaces the earlier one here, while the list
 * keeps both.
 */
export const collections: Readonly<Record<string, SampleCollection>> = Object.fromEntries(
  collectionList.map((sampleCollection) => [sampleCollection.slug, sampleCollection]),
);
