import { APP_PACKAGE } from "../../../data/config/settings";
import type { CmsStoryElement } from "../../../data/records/story";
import { decodeBase64Element, toFrameUrl } from "../../../data/utilities/embeds";
import type { FrameSource } from "../../../platform/screen/EmbedFrame";

/**
 * Matches the `src` of an embedded YouTube, Dailymotion or Vimeo player, but not a post that only mentions these sites.
 */
const VIDEO_PLAYER_PATTERN = /\ssrc=["'](?:https?:)?\/\/[^/"']*(?:youtube|dailymotion|vimeo)/i;

/** Heights in points of embeds whose HTML contains one of these names. Forms and quizzes keep this height. */
const EMBED_HEIGHTS = {
  twitter: { height: 500, isHeightFixed: false },
  typeform: { height: 500, isHeightFixed: true },
  riddle: { height: 500, isHeightFixed: true },
  "e.infogram": { height: 350, isHeightFixed: false },
};

const addAppParam = (url: string) => `${url}${url.includes("?") ? "&" : "?"}app=${APP_PACKAGE}`;

interface EmbedDetails {
  source: FrameSource;
  isVideo: boolean;
  /** Height in points: final if `isHeightFixed`, otherwise only used until the page has reported its own height. */
  height?: number;
  isHeightFixed?: boolean;
}

/** Returns how to render an embed: videos by their URL, everything else as the original HTML. */
export function getEmbedDetails(element: CmsStoryElement): EmbedDetails | null {
  const { decodedEmbed: markup, embedSource, iframeSrcURL } = decodeBase64Element(element);
  if (!embedSource) return null;
  if (typeof markup !== "string") return { source: embedSource, isVideo: false };

  const isVideo = VIDEO_PLAYER_PATTERN.test(markup);
  if (isVideo && iframeSrcURL.uri) {
    const uri = toFrameUrl(iframeSrcURL.uri);
    const isDailymotion = markup.includes("dailymotion") && element.subtype === "dailymotion-video";
    return { source: { uri: isDailymotion ? addAppParam(uri) : uri }, isVideo };
  }
  const [, size] = Object.entries(EMBED_HEIGHTS).find(([name]) => markup.includes(name)) ?? [];
  return { source: embedSource, isVideo, ...size };
}
