import type { RouteParams } from "../../data/records/routes";
import type { CmsStory } from "../../data/records/story";
import { getSectionName } from "../../data/utilities/stories";

/**
 * Returns the name of the tag or section. If a link has opened the list, the params only contain a slug or ID, so the
 * name comes from the first story.
 */
export function getStoryListTitle(
  { type, tagName, tagSlug, sectionName, sectionId }: NonNullable<RouteParams["StoryList"]>,
  story?: CmsStory,
) {
  const name = (type === "tag" && tagName) || (type === "section" && sectionName);
  if (name) return name;
  if (sectionId) {
    const section = story?.sections?.find(({ id }) => String(id) === String(sectionId)) ?? story?.sections?.[0];
    return getSectionName(section) ?? "";
  }
  const tag = story?.tags?.find(({ slug }) => slug === tagSlug) ?? story?.tags?.[0];
  return (tagSlug && tag?.name) || "";
}
