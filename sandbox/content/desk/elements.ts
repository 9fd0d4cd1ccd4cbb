/*
 * Provides the vocabulary in which sample stories are written: each function turns a few words or
 * names into one story element in the format of the content service. The results are drafts
 * without ids, which can be nested in composites and are numbered when the story is assembled.
 * Prose goes through a small paragraph formatter, while third-party content is wrapped in markup
 * and encoded as Base64. Pictures and documents are referred to by name and resolved here.
 */
import type { CmsStoryElement } from "../../../data/records/story";
import { siteUrl } from "../site";
import { documents, type DocumentName } from "./documents";
import { defaultCredit, imageMetadata, picture, type PictureName } from "./pictures";

/** A story element without its id, which `story` adds. */
export type ElementDraft = Omit<CmsStoryElement, "id" | "story-elements"> & {
  "story-elements"?: readonly ElementDraft[];
};

/** Wraps the blocks between blank lines in paragraphs, except for lists and headings. */
function html(manuscript: string) {
  // Line breaks within a block become spaces, so "One\ntwo\n\nThree" gives "<p>One
  // two</p><p>Three</p>". Tags in the manuscript are kept as they are. A list must not contain a
  // blank line, because its second half would become a block of its own and be wrapped in a
  // paragraph. An empty manuscript gives one empty paragraph.
  return manuscript
    .trim()
    .split(/\n\s*\n/)
    .map((block) => block.trim().replace(/\s*\n\s*/g, " "))
    .map((block) => (/^<(ul|ol|h\d)\b/.test(block) ? block : `<p>${block}</p>`))
    .join("");
}

/**
 * Returns a function for one subtype. The words go into the metadata instead of `text` and aren't
 * wrapped in paragraphs. Without an attribution, the field is an empty string rather than missing.
 */
const highlighted =
  (subtype: string) =>
  (content: string, attribution = ""): ElementDraft => ({
    type: "text",
    subtype,
    metadata: { content, attribution },
  });

export const text = (manuscript: string): ElementDraft => ({ type: "text", subtype: null, text: html(manuscript) });
export const summary = (manuscript: string): ElementDraft => ({
  type: "text",
  subtype: "summary",
  text: html(manuscript),
});
/**
 * The words are used as they are, without paragraph tags.
 */
export const title = (words: string): ElementDraft => ({ type: "title", subtype: null, text: words });
export const question = (words: string): ElementDraft => ({ type: "text", subtype: "question", text: html(words) });
export const answer = (words: string): ElementDraft => ({ type: "text", subtype: "answer", text: html(words) });
/**
 * Holds both halves in the metadata of a single element, whereas `question` and `answer` create
 * two separate elements with their own `text`.
 */
export const questionAnswer = (question: string, answer: string): ElementDraft => ({
  type: "text",
  subtype: "q-and-a",
  metadata: { question: html(question), answer: html(answer) },
});
export const quote = highlighted("quote");
export const blockquote = highlighted("blockquote");
export const blurb = highlighted("blurb");
export const bigFact = highlighted("bigfact");

export function image(name: PictureName, caption: string, credit?: string): ElementDraft {
  const imageFile = picture(name);
  // The element doesn't know its story, so the caption decides the language of the alternative
  // text and the default credit. One Devanagari letter is enough. A caption in Latin script gets
  // the English texts, even in a Hindi story.
  const isHindi = /[\u0900-\u097f]/.test(caption);
  return {
    type: "image",
    subtype: null,
    title: caption,
    "image-s3-key": imageFile.key,
    "image-metadata": imageMetadata(imageFile),
    "image-attribution": credit ?? defaultCredit[isHindi ? "hi" : "en"],
    "alt-text": imageFile.alt[isHindi ? "hi" : "en"],
  };
}

/**
 * Both forms share the subtype "image-gallery" and differ only in the metadata type. The images
 * keep their order, and their ids are later derived from the id of this element.
 */
const pictures =
  (form: "gallery" | "slideshow") =>
  (...images: readonly ElementDraft[]): ElementDraft => ({
    type: "composite",
    subtype: "image-gallery",
    metadata: { type: form },
    "story-elements": images,
  });

export const gallery = pictures("gallery");
export const slideshow = pictures("slideshow");

/** Third-party markup. */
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

/** The embed code of a video on another platform. */
export const videoFrame = (kind: "dailymotion" | "vimeo", videoId: string): ElementDraft => {
  // Both addresses are built, and `kind` picks one. The ampersands are written as entities because
  // the address ends up in an HTML attribute.
  const url = {
    dailymotion: `//www.dailymotion.com/embed/video/${videoId}?mute=0&amp;ui-logo=0`,
    vimeo: `https://player.vimeo.com/video/${videoId}?h=1&amp;byline=0`,
  }[kind];
  // The subtype must come after the spread, because `embed` sets it to null. The result keeps the
  // type "jsembed" and gets a subtype such as "vimeo-video".
  return {
    ...embed(`<iframe src="${url}" width="480" height="270" frameborder="0" allowfullscreen></iframe>`),
    subtype: `${kind}-video`,
  };
};

/** A chart that appears some time after the page has loaded. */
export const lateChart = (
  heading: string,
  ...bars: readonly (readonly [name: string, value: string, share: number])[]
) =>
  embed(
    `<div data-chart="${[heading, ...bars.map((bar) => bar.join("="))].join("|")}"></div><script async src="https://charts.example.com/late.js"></script>`,
  );

/** An embed whose script never loads. */
export const deadMap = (): ElementDraft =>
  embed('<div id="map"></div><script src="https://charts.example.com/never.js"></script>');

/**
 * Until the script has run, the post shows as an ordinary quotation, so its words are readable
 * without the widget.
 */
export const post = (words: string, by: string): ElementDraft =>
  embed(
    `<blockquote class="twitter-tweet"><p>${words}</p>— ${by}</blockquote><script async src="https://platform.twitter.com/widgets.js"></script>`,
  );

/**
 * The id becomes the last segment of the path without being encoded, so it must consist of
 * characters that a URL allows.
 */
export const quiz = (id: string): ElementDraft =>
  embed(
    `<iframe title="Quiz" src="https://quiz.example.com/riddle/${id}" width="100%" height="300" frameborder="0"></iframe>`,
  );

/** An external page that plays sounds. */
export const sounds = (...names: readonly string[]): ElementDraft => ({
  type: "soundcloud-audio",
  subtype: null,
  "embed-url": `https://sounds.example.com/player/${encodeURIComponent(names.join("+"))}`,
});

/**
 * Needs only the two ids, so a larger object that has both of them can be passed as it is.
 */
export const episode = ({ showId, id }: { showId: string; id: string }): ElementDraft =>
  embed(
    `<iframe src="https://podcasts.example.com/${showId}/episode?episode_id=${id}" width="100%" height="180"></iframe>`,
  );

/** The first row is the header. */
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
 * The name serves both as the visible file name and as the key under which the path of the file is
 * found. The path is listed without its extension, which is added here.
 */
export const attachment = (name: DocumentName): ElementDraft => ({
  type: "file",
  subtype: "attachment",
  "file-name": name,
  "content-type": "application/pdf",
  url: `${siteUrl}/files/${documents[name]}.pdf`,
});

/**
 * Each source becomes a nested element with the source itself as its metadata. An omitted
 * description or URL is therefore simply absent.
 */
export const references = (
  ...sources: readonly { name: string; description?: string; url?: string }[]
): ElementDraft => ({
  type: "composite",
  subtype: "references",
  "story-elements": sources.map((source) => ({ type: "composite", subtype: "reference", metadata: source })),
});

/** Links to the stories in the story's `alsoRead`. */
export const alsoRead = (): ElementDraft => ({ type: "text", subtype: "also-read" });

/**
 * The words are in the metadata only; the element has no `text`.
 */
export const appeal = (words: string): ElementDraft => ({
  type: "text",
  subtype: "cta",
  metadata: { "cta-title": words },
});
