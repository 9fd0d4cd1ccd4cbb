import type { CmsStoryElement } from "../../../data/records/story";
import { siteAddress } from "../site";
import { documents, type DocumentName } from "./documents";
import { drawnBy, imageMetadata, picture, type PictureName } from "./pictures";

/** An element as it is written; the story gives it its id. */
export type Draft = Omit<CmsStoryElement, "id" | "story-elements"> & { "story-elements"?: readonly Draft[] };

/** Blank lines part paragraphs; a block that brings its own list or heading tag keeps it. */
function html(manuscript: string) {
  return manuscript
    .trim()
    .split(/\n\s*\n/)
    .map((block) => block.trim().replace(/\s*\n\s*/g, " "))
    .map((block) => (/^<(ul|ol|h\d)\b/.test(block) ? block : `<p>${block}</p>`))
    .join("");
}

const highlighted =
  (subtype: string) =>
  (content: string, attribution = ""): Draft => ({
    type: "text",
    subtype,
    metadata: { content, attribution },
  });

export const text = (manuscript: string): Draft => ({ type: "text", subtype: null, text: html(manuscript) });
export const summary = (manuscript: string): Draft => ({ type: "text", subtype: "summary", text: html(manuscript) });
export const title = (words: string): Draft => ({ type: "title", subtype: null, text: words });
export const question = (words: string): Draft => ({ type: "text", subtype: "question", text: html(words) });
export const answer = (words: string): Draft => ({ type: "text", subtype: "answer", text: html(words) });
export const questionAnswer = (asked: string, answered: string): Draft => ({
  type: "text",
  subtype: "q-and-a",
  metadata: { question: html(asked), answer: html(answered) },
});
export const quote = highlighted("quote");
export const blockquote = highlighted("blockquote");
export const blurb = highlighted("blurb");
export const bigFact = highlighted("bigfact");

export function image(name: PictureName, caption: string, credit?: string): Draft {
  const shown = picture(name);
  const isHindi = /[\u0900-\u097f]/.test(caption);
  return {
    type: "image",
    subtype: null,
    title: caption,
    "image-s3-key": shown.key,
    "image-metadata": imageMetadata(shown),
    "image-attribution": credit ?? drawnBy[isHindi ? "hi" : "en"],
    "alt-text": shown.alt[isHindi ? "hi" : "en"],
  };
}

const pictures =
  (form: "gallery" | "slideshow") =>
  (...images: readonly Draft[]): Draft => ({
    type: "composite",
    subtype: "image-gallery",
    metadata: { type: form },
    "story-elements": images,
  });

export const gallery = pictures("gallery");
export const slideshow = pictures("slideshow");

/** Markup of another service, as it was pasted into the story. */
export const embed = (markup: string): Draft => ({
  type: "jsembed",
  subtype: null,
  "embed-js": Buffer.from(markup, "utf8").toString("base64"),
});

export const video = (videoId: string): Draft => ({
  type: "youtube-video",
  subtype: null,
  url: `https://www.youtube.com/watch?v=${videoId}`,
});

/** A video that lies on another platform: its player as that one gives it away. */
export const videoFrame = (kind: "dailymotion" | "vimeo", videoId: string): Draft => {
  const address = {
    dailymotion: `//www.dailymotion.com/embed/video/${videoId}?mute=0&amp;ui-logo=0`,
    vimeo: `https://player.vimeo.com/video/${videoId}?h=1&amp;byline=0`,
  }[kind];
  return {
    ...embed(`<iframe src="${address}" width="480" height="270" frameborder="0" allowfullscreen></iframe>`),
    subtype: `${kind}-video`,
  };
};

/** Draws itself a while after the page is there. */
export const lateChart = (
  heading: string,
  ...bars: readonly (readonly [name: string, value: string, share: number])[]
) =>
  embed(
    `<div data-chart="${[heading, ...bars.map((bar) => bar.join("="))].join("|")}"></div><script async src="https://charts.example.com/late.js"></script>`,
  );

/** Its service has stopped answering. */
export const deadMap = (): Draft =>
  embed('<div id="map"></div><script src="https://charts.example.com/never.js"></script>');

export const post = (words: string, by: string): Draft =>
  embed(
    `<blockquote class="twitter-tweet"><p>${words}</p>— ${by}</blockquote><script async src="https://platform.twitter.com/widgets.js"></script>`,
  );

export const quiz = (id: string): Draft =>
  embed(
    `<iframe title="Quiz" src="https://quiz.example.com/riddle/${id}" width="100%" height="300" frameborder="0"></iframe>`,
  );

/** Recordings on a page of their own. */
export const sounds = (...names: readonly string[]): Draft => ({
  type: "soundcloud-audio",
  subtype: null,
  "embed-url": `https://sounds.example.com/player/${encodeURIComponent(names.join("+"))}`,
});

export const episode = ({ showId, id }: { showId: string; id: string }): Draft =>
  embed(
    `<iframe src="https://podcasts.example.com/${showId}/episode?episode_id=${id}" width="100%" height="180"></iframe>`,
  );

/** The first row heads the table. */
export const table = (...rows: readonly (readonly string[])[]): Draft => ({
  type: "data",
  subtype: "table",
  metadata: { "has-header": true },
  data: {
    content: rows
      .map((row) => row.map((cell) => (/[",]/.test(cell) ? `"${cell.replaceAll('"', '""')}"` : cell)).join(","))
      .join("\n"),
  },
});

export const attachment = (name: DocumentName): Draft => ({
  type: "file",
  subtype: "attachment",
  "file-name": name,
  "content-type": "application/pdf",
  url: `${siteAddress}/files/${documents[name]}.pdf`,
});

export const references = (...sources: readonly { name: string; description?: string; url?: string }[]): Draft => ({
  type: "composite",
  subtype: "references",
  "story-elements": sources.map((source) => ({ type: "composite", subtype: "reference", metadata: source })),
});

/** The stories to read next are named once, in the story's `alsoRead`. */
export const alsoRead = (): Draft => ({ type: "text", subtype: "also-read" });

export const appeal = (words: string): Draft => ({ type: "text", subtype: "cta", metadata: { "cta-title": words } });
