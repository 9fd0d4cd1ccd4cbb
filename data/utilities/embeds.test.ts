import { encodeBase64 } from "./base64";
import { decodeBase64Element, getPodcastElementFromStroy } from "./embeds";

const embed = (markup: string) => ({ id: "1", type: "jsembed", "embed-js": encodeBase64(markup) });
const byQuery = embed('<iframe src="https://pod.com/river/episodes?episode_id=e7"></iframe>');
const byPath = embed('<p>सुनिए</p><iframe width="1" src="https://player.example/river/e7?theme=dark"></iframe>');
const video = embed('<script src="//video.example/a.js"></script>');

test.each([
  [byQuery, { showId: "river", episodeId: "e7" }],
  [byPath, { showId: "river", episodeId: "e7" }],
  [video, {}],
  [embed("player.example and episode_id without a frame"), {}],
  [{ ...byPath, "embed-url": "https://a.example" }, {}],
])("recognises podcast episodes among embeds", (element, podcastInfo) => {
  expect(decodeBase64Element(element)).toMatchObject({ podcastInfo, isPodcast: "showId" in podcastInfo });
});

test("returns a URL unchanged, wraps markup in a page, and ignores unreadable embeds", () => {
  expect(decodeBase64Element({ ...video, "embed-url": "https://a.example" }).embedSource).toEqual({
    uri: "https://a.example",
  });
  expect(decodeBase64Element(video).embedSource?.html).toContain('<script src="https://video.example/a.js">');
  for (const unreadable of ["***", btoa("\xff\xfe")]) {
    expect(decodeBase64Element({ "embed-js": unreadable })).toMatchObject({ decodedEmbed: false, embedSource: null });
  }
});

test("finds an episode only in the first embed of a story", () => {
  const story = (...elements: (typeof video)[]) => ({ story: { cards: [{ id: "c", "story-elements": elements }] } });
  expect(getPodcastElementFromStroy(story({ id: "0", type: "text", "embed-js": "" }, byPath))).toEqual({
    isEpisodeExist: true,
    episodeId: "e7",
  });
  expect(getPodcastElementFromStroy(story(video, byPath))).toEqual({ isEpisodeExist: false, episodeId: null });
  expect(getPodcastElementFromStroy({})).toEqual({ isEpisodeExist: false, episodeId: null });
});
