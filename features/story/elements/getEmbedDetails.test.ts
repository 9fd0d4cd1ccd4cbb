import { encodeBase64 } from "../../../data/utilities/base64";
import { getEmbedDetails } from "./getEmbedDetails";

const createIframe = (url: string) => `<iframe width="480" src="${url}" allowfullscreen></iframe>`;
const getEmbedDetailsOfMarkup = (markup: string, subtype: string | null = null) =>
  getEmbedDetails({ id: "1", type: "jsembed", subtype, "embed-js": encodeBase64(markup) });

test.each([
  ["//www.youtube.com/embed/a?start=3&amp;rel=0", null, "https://www.youtube.com/embed/a?start=3&rel=0"],
  ["https://geo.dailymotion.com/player.html?video=a", "dailymotion-video", /\?video=a&app=/],
  ["https://www.dailymotion.com/embed/video/a", "dailymotion-video", /\/a\?app=/],
  ["https://www.dailymotion.com/embed/video/a", null, "https://www.dailymotion.com/embed/video/a"],
])("embeds a video by its URL: %s with subtype %p", (url, subtype, expectedUri) => {
  expect(getEmbedDetailsOfMarkup(createIframe(url), subtype)).toMatchObject({
    isVideo: true,
    source: { uri: typeof expectedUri === "string" ? expectedUri : expect.stringMatching(expectedUri) },
  });
});

test.each([
  ['<blockquote class="twitter-tweet">As seen on youtube</blockquote>', { height: 500, isHeightFixed: false }],
  [createIframe("https://www.riddle.com/embed/a/1"), { height: 500, isHeightFixed: true }],
  [createIframe("https://e.infogram.com/a"), { height: 350, isHeightFixed: false }],
  ["<p>A form</p>", {}],
])("embeds everything else as HTML: %s", (markup, size) => {
  expect(getEmbedDetailsOfMarkup(markup)).toMatchObject({
    isVideo: false,
    ...size,
    source: { html: expect.stringContaining(markup) },
  });
});

test("returns the URL of an embedded page, and null for an empty embed", () => {
  const element = { id: "1", type: "jsembed", "embed-url": "https://a.example" };
  expect(getEmbedDetails(element)).toMatchObject({ source: { uri: "https://a.example" }, isVideo: false });
  expect(getEmbedDetailsOfMarkup("")).toBeNull();
});
