import { encodeBase64 } from "../../../data/utilities/base64";
import { getEmbedView } from "./getEmbedView";

const frame = (address: string) => `<iframe width="480" src="${address}" allowfullscreen></iframe>`;
const embed = (markup: string, subtype: string | null = null) =>
  getEmbedView({ id: "1", type: "jsembed", subtype, "embed-js": encodeBase64(markup) });

test.each([
  ["//www.youtube.com/embed/a?start=3&amp;rel=0", null, "https://www.youtube.com/embed/a?start=3&rel=0"],
  ["https://geo.dailymotion.com/player.html?video=a", "dailymotion-video", /\?video=a&app=/],
  ["https://www.dailymotion.com/embed/video/a", "dailymotion-video", /\/a\?app=/],
  ["https://www.dailymotion.com/embed/video/a", null, "https://www.dailymotion.com/embed/video/a"],
])("a video is shown by its own address: %s as %p", (address, subtype, uri) => {
  expect(embed(frame(address), subtype)).toMatchObject({
    isVideo: true,
    source: { uri: typeof uri === "string" ? uri : expect.stringMatching(uri) },
  });
});

test.each([
  ['<blockquote class="twitter-tweet">As seen on youtube</blockquote>', { height: 500, isFixed: false }],
  [frame("https://www.riddle.com/embed/a/1"), { height: 500, isFixed: true }],
  [frame("https://e.infogram.com/a"), { height: 350, isFixed: false }],
  ["<p>A form</p>", {}],
])("anything else is shown as it was pasted in: %s", (markup, known) => {
  expect(embed(markup)).toMatchObject({ isVideo: false, ...known, source: { html: expect.stringContaining(markup) } });
});

test("an address is shown as it is, and nothing for an embed that is empty", () => {
  const element = { id: "1", type: "jsembed", "embed-url": "https://a.example" };
  expect(getEmbedView(element)).toMatchObject({ source: { uri: "https://a.example" }, isVideo: false });
  expect(embed("")).toBeNull();
});
