import { APP_PACKAGE } from "../../../data/config/settings";
import type { CmsStoryElement } from "../../../data/records/story";
import { decodeBase64Element } from "../../../data/utilities/embeds";
import type { FrameSource } from "../../../platform/screen/EmbedFrame";

const EMBED_VIDEO_HOSTS = ["youtube", "dailymotion", "vimeo"];

/** What is known by its look before it has built itself, and how high it is at least. */
const KNOWN_HEIGHTS = { twitter: 500, typeform: 500, riddle: 500, "e.infogram": 350 };

/** An address as it stands in markup. */
function addressIn(markup: string) {
  const address = markup.replaceAll("&amp;", "&");
  return address.startsWith("//") ? `https:${address}` : address;
}

const withApp = (address: string) => `${address}${address.includes("?") ? "&" : "?"}app=${APP_PACKAGE}`;

interface EmbedView {
  source: FrameSource;
  isVideo: boolean;
  minHeight: number;
}

/** What to show of an embed: a video by its own address, anything else as it was pasted in. */
export function embedView(element: CmsStoryElement): EmbedView | null {
  const { decodedEmbed: markup, embedSource, iframeSrcURL } = decodeBase64Element(element);
  if (!embedSource) return null;
  if (typeof markup !== "string") return { source: embedSource, isVideo: false, minHeight: 0 };

  const isVideo = EMBED_VIDEO_HOSTS.some((name) => markup.includes(name));
  if (isVideo && iframeSrcURL.uri) {
    const uri = addressIn(iframeSrcURL.uri);
    const isNamed = markup.includes("dailymotion") && element.subtype === "dailymotion-video";
    return { source: { uri: isNamed ? withApp(uri) : uri }, isVideo, minHeight: 0 };
  }
  const [, minHeight = 0] = Object.entries(KNOWN_HEIGHTS).find(([name]) => markup.includes(name)) ?? [];
  return { source: embedSource, isVideo, minHeight };
}
