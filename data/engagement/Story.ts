import type { CmsStory } from "../records/story";
import { checkIfStoryIsPublic, getSectionName, getStoryHeading } from "../utilities/stories";

/** Attributes of a story for the engagement service. */
export class Story {
  static isPublic = (story: CmsStory) => checkIfStoryIsPublic({ story });
  static getCumulativeCategories = ({ sections }: CmsStory) => (sections ?? []).map(getSectionName);
  static getPrimaryCategory = (story: CmsStory) => Story.getCumulativeCategories(story)[0] ?? "";
  static getTitle = (story: CmsStory, isStoryPage = false) => getStoryHeading({ story, isStoryPage });
}
