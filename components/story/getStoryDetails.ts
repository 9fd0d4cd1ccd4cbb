import type { CmsStory } from "../../data/records/story";
import { getPodcastElementFromStroy } from "../../data/utilities/embeds";
import { getAuthors, getSectionName, getStoryHeading } from "../../data/utilities/stories";

/** Returns the details that story cards show. */
export function getStoryDetails(story: Partial<CmsStory>) {
  const template = story["story-template"];
  const authorNames = getAuthors(story).map(({ name }) => name);
  return {
    heading: getStoryHeading({ story }),
    subheadline: story.subheadline ?? "",
    section: getSectionName(story.sections?.[0]),
    template,
    /** Id of the episode if this is a podcast story. Some podcast stories lack the id. */
    episodeId: template === "podcast" ? getPodcastElementFromStroy({ story }).episodeId : null,
    changedAt: story["last-published-at"] || story["first-published-at"],
    authors: authorNames.length ? authorNames.join(", ") : (story["author-name"] ?? ""),
  };
}
