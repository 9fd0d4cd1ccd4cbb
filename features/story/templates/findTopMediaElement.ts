import type { CmsStory, CmsStoryElement } from "../../../data/records/story";

const videoSubtypes: readonly unknown[] = ["dailymotion-video", "vimeo-video", "facebook-video"];

export const isSlideshow = ({ metadata }: CmsStoryElement) => metadata?.type === "slideshow";
export const isVideo = ({ type, subtype }: CmsStoryElement) =>
  type === "youtube-video" || (type === "jsembed" && videoSubtypes.includes(subtype));
export const isEmbed = ({ type, subtype }: CmsStoryElement) => type === "jsembed" || subtype === "jsembed";

/** Finds the video, slideshow or embed that a template shows above the headline. */
export const findTopMediaElement = (story: Partial<CmsStory>, isTopMedia: (element: CmsStoryElement) => boolean) =>
  (story.cards ?? []).flatMap((card) => card["story-elements"] ?? []).find(isTopMedia);
