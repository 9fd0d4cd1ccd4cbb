import { stripTokens } from "./stripTokens";

test("what is told of a screen names no token, and all else of it", () => {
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
