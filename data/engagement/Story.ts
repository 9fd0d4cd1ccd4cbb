import type { CmsSection, CmsStory } from "../records/story";
import { getStoryHeading } from "../utilities/stories";

const nameOf = (section: CmsSection) => section["display-name"] || section.name;

/** What the engagement service is told of a story. */
export class Story {
  static isPublic = ({ access = "subscription" }: CmsStory) => access === null || access === "public";
  static getCumulativeCategories = ({ sections }: CmsStory) => (sections ?? []).map(nameOf);
  static getPrimaryCategory = (story: CmsStory) => Story.getCumulativeCategories(story)[0] ?? "";
  static getTitle = (story: CmsStory, isPlain = false) => getStoryHeading({ story, isStoryPage: isPlain });
}
