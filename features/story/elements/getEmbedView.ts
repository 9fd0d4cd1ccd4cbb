import { APP_PACKAGE } from "../../../data/config/settings";
import type { CmsStoryElement } from "../../../data/records/story";
import { decodeBase64Element, toFrameUrl } from "../../../data/utilities/embeds";
import type { FrameSource } from "../../../platform/screen/EmbedFrame";

/** Of a player's address: a post may mention such a place. */
const VIDEO_HOST = /\ssrc=["'](?:https?:)?\/\/[^/"']*(?:youtube|dailymotion|vimeo)/i;

/** How high a kind of page usually becomes. Forms and quizzes fit themselves into whatever they get. */
const KNOWN_HEIGHTS = {
  twitter: { height: 500, isFixed: false },
  typeform: { height: 500, isFixed: true },
  riddle: { height: 500, isFixed: true },
  "e.infogram": { height: 350, isFixed: false },
};

const withApp = (url: string) => `${url}${url.includes("?") ? "&" : "?"}app=${APP_PACKAGE}`;

interface EmbedView {
  source: FrameSource;
  isVideo: boolean;
  /** Until the page has told its own height, or for good. */
  height?: number;
  isFixed?: boolean;
}

/** What to show of an embed: a video by its own address, anything else as it was pasted in. */
export function getEmbedView(element: CmsStoryElement): EmbedView | null {
  const { decodedEmbed: markup, embedSource, iframeSrcURL } = decodeBase64Element(element);
  if (!embedSource) return null;
  if (typeof markup !== "string") return { source: embedSource, isVideo: false };

  const isVideo = VIDEO_HOST.test(markup);
  if (isVideo && iframeSrcURL.uri) {
    const uri = toFrameUrl(iframeSrcURL.uri);
    const isNamed = markup.includes("dailymotion") && element.subtype === "dailymotion-video";
    return { source: { uri: isNamed ? withApp(uri) : uri }, isVideo };
  }
  const [, known] = Object.entries(KNOWN_HEIGHTS).find(([name]) => markup.includes(name)) ?? [];
  return { source: embedSource, isVideo, ...known };
}
