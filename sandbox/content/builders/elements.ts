/*
 * Builds the parts of a story as drafts that have a type, a subtype and the fields which that type
 * needs. Cards collect these drafts, and `createStory` later numbers them, including those nested
 * in galleries and references. Running text passes through `toHtml`, whereas highlights keep their
 * content unconverted in `metadata`. Widgets from other websites are written as markup and handed
 * to `embed`, which stores them as Base64. Pictures and documents are looked up by name, so their
 * names are checked against the catalogues at compile time.
 */
import type { CmsStoryElement } from "../../../data/records/story";
import { siteUrl } from "../site";
import { documents, type DocumentName } from "./documents";
import { defaultCredit, toImageMetadata, getPicture, type PictureName } from "./pictures";

/** A story element without its id, which `createStory` adds. The functions below create one element each. */
export type ElementDraft = Omit<CmsStoryElement, "id" | "story-elements"> & {
  "story-elements"?: readonly ElementDraft[];
};

/**
 * Converts text to HTML: each block between blank lines becomes a paragraph, unless it is already a list or heading.
 */
function toHtml(paragraphs: string) {
  // Line breaks within a block become spaces, so sources can be wrapped freely:
  // "A\nB\n\n<ul>…</ul>" gives "<p>A B</p><ul>…</ul>". Only the start of a block decides whether
  // it is wrapped, and inline tags such as <b> pass through unchanged. Empty text still gives one
  // empty paragraph.
  return paragraphs
    .trim()
    .split(/\n\s*\n/)
    .map((block) => block.trim().replace(/\s*\n\s*/g, " "))
    .map((block) => (/^<(ul|ol|h\d)\b/.test(block) ? block : `<p>${block}</p>`))
    .join("");
}

/**
 * Takes the subtype first and returns the function that stories call, so that the four highlights
 * below differ in nothing but their subtype. A missing attribution becomes an empty string, which
 * keeps the field present.
 */
const createHighlight =
  (subtype: string) =>
  (content: string, attribution = ""): ElementDraft => ({
    type: "text",
    subtype,
    metadata: { content, attribution },
  });

export const text = (paragraphs: string): ElementDraft => ({ type: "text", subtype: null, text: toHtml(paragraphs) });
export const summary = (paragraphs: string): ElementDraft => ({
  type: "text",
  subtype: "summary",
  text: toHtml(paragraphs),
});
export const title = (content: string): ElementDraft => ({ type: "title", subtype: null, text: content });
export const question = (content: string): ElementDraft => ({
  type: "text",
  subtype: "question",
  text: toHtml(content),
});
export const answer = (content: string): ElementDraft => ({ type: "text", subtype: "answer", text: toHtml(content) });
/**
 * Both halves go into `metadata` of a single element, unlike `question` and `answer`, which create
 * separate elements with `text`. Inside this function the parameters hide those two functions.
 */
export const questionAnswer = (question: string, answer: string): ElementDraft => ({
  type: "text",
  subtype: "q-and-a",
  metadata: { question: toHtml(question), answer: toHtml(answer) },
});
export const quote = createHighlight("quote");
export const blockquote = createHighlight("blockquote");
export const blurb = createHighlight("blurb");
export const bigFact = createHighlight("bigfact");

/**
 * The caption also decides the language of the credit and the alternative text, since an element
 * doesn't know which story it will belong to. An unknown picture name makes `getPicture` throw.
 */
export function image(name: PictureName, caption: string, credit?: string): ElementDraft {
  const imageFile = getPicture(name);
  // One Devanagari character is enough, so a Hindi caption with English names in it still counts
  // as Hindi, while Hindi written in Latin letters counts as English.
  const isHindi = /[\u0900-\u097f]/.test(caption);
  return {
    type: "image",
    subtype: null,
    title: caption,
    "image-s3-key": imageFile.key,
    "image-metadata": toImageMetadata(imageFile),
    "image-attribution": credit ?? defaultCredit[isHindi ? "hi" : "en"],
    "alt-text": imageFile.alt[isHindi ? "hi" : "en"],
  };
}

/**
 * The images are nested drafts, which `addIds` numbers below the gallery: in a gallery with the id
 * "x-1-2" the first image becomes "x-1-2-1". The layout is kept in `metadata`, because both
 * variants have the same subtype.
 */
const createImageGallery =
  (layout: "gallery" | "slideshow") =>
  (...images: readonly ElementDraft[]): ElementDraft => ({
    type: "composite",
    subtype: "image-gallery",
    metadata: { type: layout },
    "story-elements": images,
  });

export const gallery = createImageGallery("gallery");
export const slideshow = createImageGallery("slideshow");

/** Embeds HTML from another website, which can contain scripts. */
export const embed = (markup: string): ElementDraft => ({
  type: "jsembed",
  subtype: null,
  "embed-js": Buffer.from(markup, "utf8").toString("base64"),
});

export const video = (videoId: string): ElementDraft => ({
  type: "youtube-video",
  subtype: null,
  url: `https://www.youtube.com/watch?v=${videoId}`,
});

/** Embeds a video from a platform other than YouTube. */
export const videoFrame = (kind: "dailymotion" | "vimeo", videoId: string): ElementDraft => {
  // Both addresses are built and `kind` picks one. They are written for use inside an HTML
  // attribute, which is why the ampersands are already escaped as &amp;.
  const url = {
    dailymotion: `//www.dailymotion.com/embed/video/${videoId}?mute=0&amp;ui-logo=0`,
    vimeo: `https://player.vimeo.com/video/${videoId}?h=1&amp;byline=0`,
  }[kind];
  // The subtype must follow the spread, or the null from `embed` would replace it. The element
  // therefore keeps the type "jsembed", and only its subtype tells which platform the video is
  // from.
  return {
    ...embed(`<iframe src="${url}" width="480" height="270" frameborder="0" allowfullscreen></iframe>`),
    subtype: `${kind}-video`,
  };
};

/** Embeds a chart that only appears some seconds after the page has loaded. */
export const delayedChart = (
  heading: string,
  ...bars: readonly (readonly [name: string, value: string, share: number])[]
) =>
  embed(
    `<div data-chart="${[heading, ...bars.map((bar) => bar.join("="))].join("|")}"></div><script async src="https://charts.example.com/late.js"></script>`,
  );

/** Embeds a map whose script never loads. */
export const brokenEmbed = (): ElementDraft =>
  embed('<div id="map"></div><script src="https://charts.example.com/never.js"></script>');

export const socialPost = (content: string, author: string): ElementDraft =>
  embed(
    `<blockquote class="twitter-tweet"><p>${content}</p>— ${author}</blockquote><script async src="https://platform.twitter.com/widgets.js"></script>`,
  );

export const quiz = (id: string): ElementDraft =>
  embed(
    `<iframe title="Quiz" src="https://quiz.example.com/riddle/${id}" width="100%" height="300" frameborder="0"></iframe>`,
  );

/** Embeds an external audio player with these sounds. */
export const soundPlayer = (...names: readonly string[]): ElementDraft => ({
  type: "soundcloud-audio",
  subtype: null,
  "embed-url": `https://sounds.example.com/player/${encodeURIComponent(names.join("+"))}`,
});

export const podcastEmbed = ({ showId, id }: { showId: string; id: string }): ElementDraft =>
  embed(
    `<iframe src="https://podcasts.example.com/${showId}/episode?episode_id=${id}" width="100%" height="180"></iframe>`,
  );

/** Creates a table. The first row contains the column headings. */
export const table = (...rows: readonly (readonly string[])[]): ElementDraft => ({
  type: "data",
  subtype: "table",
  metadata: { "has-header": true },
  data: {
    content: rows
      .map((row) => row.map((cell) => (/[",]/.test(cell) ? `"${cell.replaceAll('"', '""')}"` : cell)).join(","))
      .join("\n"),
  },
});

/**
 * The title does two jobs: it is the file name that the element carries and the key to the name in
 * the URL. "Order sheet, 412 hearings.pdf" leads to /files/order-sheet.pdf, so renaming a title in
 * `documents` doesn't change the address.
 */
export const attachment = (name: DocumentName): ElementDraft => ({
  type: "file",
  subtype: "attachment",
  "file-name": name,
  "content-type": "application/pdf",
  url: `${siteUrl}/files/${documents[name]}.pdf`,
});

/**
 * Each source becomes a nested element that carries the whole source object as its `metadata`, so
 * a description or URL that isn't given is absent there, too. The order of the arguments is the
 * order of the list.
 */
export const references = (
  ...sources: readonly { name: string; description?: string; url?: string }[]
): ElementDraft => ({
  type: "composite",
  subtype: "references",
  "story-elements": sources.map((source) => ({ type: "composite", subtype: "reference", metadata: source })),
});

/** Shows links to the stories that are listed in the story's `alsoRead`. */
export const alsoRead = (): ElementDraft => ({ type: "text", subtype: "also-read" });

export const callToAction = (label: string): ElementDraft => ({
  type: "text",
  subtype: "cta",
  metadata: { "cta-title": label },
});
