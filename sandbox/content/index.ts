/*
 * Gathers the sample records of the neighbouring modules into one object, taking the tags from the
 * stories themselves.
 */
import type { CmsStory } from "../../data/records/story";
import { collections } from "./collections";
import { config } from "./config";
import { menuGroups } from "./menus";
import { people } from "./people";
import { englishSections, hindiSections } from "./sections";
import { stories } from "./stories";
import { testUsers } from "./testUsers";

/**
 * Keyed by slug, so a tag shared by several stories is listed once, with the values from the last
 * of them.
 */
const tagsBySlug = new Map(stories.flatMap((story: CmsStory) => story.tags ?? []).map((tag) => [tag.slug, tag]));

/** Sample content with which the services start. */
export const content = {
  stories,
  authors: people.map(({ record }) => record),
  sections: [...englishSections, ...hindiSections],
  tags: [...tagsBySlug.values()],
  collections,
  menuGroups,
  config,
  testUsers,
};

export type { TestUser } from "./testUsers";
