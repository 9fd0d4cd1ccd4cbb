import type { CmsStory, CmsStoryElement } from "../../../data/records/story";

const videoSubtypes: readonly unknown[] = ["dailymotion-video", "vimeo-video", "facebook-video"];

export const isSlideshow = ({ metadata }: CmsStoryElement) => metadata?.type === "slideshow";
export const isVideo = ({ type, subtype }: CmsStoryElement) =>
  type === "youtube-video" || (type === "jsembed" && videoSubtypes.includes(subtype));
export const isEmbed = ({ type, subtype }: CmsStoryElement) => type === "jsembed" || subtype === "jsembed";

/** Finds the element that a template shows above the headline. */
export const findLeadElement = (story: Partial<CmsStory>, isLeadElement: (element: CmsStoryElement) => boolean) =>
  (story.cards ?? []).flatMap((card) => card["story-elements"] ?? []).find(isLeadElement);
