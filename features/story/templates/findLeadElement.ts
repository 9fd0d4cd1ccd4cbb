import type { CmsStory, CmsStoryElement } from "../../../data/records/story";

const videoFrames: readonly unknown[] = ["dailymotion-video", "vimeo-video", "facebook-video"];

export const isSlideshow = ({ metadata }: CmsStoryElement) => metadata?.type === "slideshow";
export const isVideo = ({ type, subtype }: CmsStoryElement) =>
  type === "youtube-video" || (type === "jsembed" && videoFrames.includes(subtype));
export const isEmbed = ({ type, subtype }: CmsStoryElement) => type === "jsembed" || subtype === "jsembed";

/** The first element of a kind: what a story of that kind is about. */
export const findLeadElement = (story: Partial<CmsStory>, isLead: (element: CmsStoryElement) => boolean) =>
  (story.cards ?? []).flatMap((card) => card["story-elements"] ?? []).find(isLead);
