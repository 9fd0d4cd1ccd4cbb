import { stripTokens } from "./stripTokens";

test("removes tokens from a route, and keeps everything else", () => {
  const params = {
    storyId: "a",
    token: "secret",
    title: "Dams: why now?",
    url: "https://site.test/a?b=1&token=secret#c",
  };
  expect(stripTokens({ name: "StoryDetail", params })).toEqual({
    name: "StoryDetail",
    params: { storyId: "a", title: "Dams: why now?", url: "https://site.test/a" },
  });
});
