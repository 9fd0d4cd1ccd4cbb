import type { CmsStory } from "../../data/records/story";
import { getPodcastElementFromStroy } from "../../data/utilities/embeds";
import { getAuthors, getSectionName, getStoryHeading } from "../../data/utilities/stories";

/** Returns the details that story cards show. */
export function getStoryDetails(story: Partial<CmsStory>) {
  const kind = story["story-template"];
  const names = getAuthors(story).map(({ name }) => name);
  return {
    heading: getStoryHeading({ story }),
    subheadline: story.subheadline ?? "",
    section: getSectionName(story.sections?.[0]),
    kind,
    /** Only podcast stories have an episode, and some lack its id. */
    episodeId: kind === "podcast" ? getPodcastElementFromStroy({ story }).episodeId : null,
    changedAt: story["last-published-at"] || story["first-published-at"],
    authors: names.length ? names.join(", ") : (story["author-name"] ?? ""),
  };
}
