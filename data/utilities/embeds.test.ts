import { encodeBase64 } from "./base64";
import { decodeBase64Element, getPodcastElementFromStroy } from "./embeds";

const createEmbed = (markup: string) => ({ id: "1", type: "jsembed", "embed-js": encodeBase64(markup) });
const embedWithIdInQuery = createEmbed('<iframe src="https://pod.com/river/episodes?episode_id=e7"></iframe>');
const embedWithIdInPath = createEmbed(
  '<p>सुनिए</p><iframe width="1" src="https://player.example/river/e7?theme=dark"></iframe>',
);
const videoEmbed = createEmbed('<script src="//video.example/a.js"></script>');

test.each([
  [embedWithIdInQuery, { showId: "river", episodeId: "e7" }],
  [embedWithIdInPath, { showId: "river", episodeId: "e7" }],
  [videoEmbed, {}],
  [createEmbed("player.example and episode_id without a frame"), {}],
  [{ ...embedWithIdInPath, "embed-url": "https://a.example" }, {}],
])("recognises podcast episodes among embeds", (embed, podcastInfo) => {
  expect(decodeBase64Element(embed)).toMatchObject({ podcastInfo, isPodcast: "showId" in podcastInfo });
});

test("returns a URL unchanged, wraps markup in a page, and ignores unreadable embeds", () => {
  expect(decodeBase64Element({ ...videoEmbed, "embed-url": "https://a.example" }).embedSource).toEqual({
    uri: "https://a.example",
  });
  expect(decodeBase64Element(videoEmbed).embedSource?.html).toContain('<script src="https://video.example/a.js">');
  for (const invalidBase64 of ["***", btoa("\xff\xfe")]) {
    expect(decodeBase64Element({ "embed-js": invalidBase64 })).toMatchObject({
      decodedEmbed: false,
      embedSource: null,
    });
  }
});

test("finds an episode only in the first embed of a story", () => {
  const createStory = (...elements: (typeof videoEmbed)[]) => ({
    story: { cards: [{ id: "c", "story-elements": elements }] },
  });
  expect(getPodcastElementFromStroy(createStory({ id: "0", type: "text", "embed-js": "" }, embedWithIdInPath))).toEqual(
    {
      isEpisodeExist: true,
      episodeId: "e7",
    },
  );
  expect(getPodcastElementFromStroy(createStory(videoEmbed, embedWithIdInPath))).toEqual({
    isEpisodeExist: false,
    episodeId: null,
  });
  expect(getPodcastElementFromStroy({})).toEqual({ isEpisodeExist: false, episodeId: null });
});
