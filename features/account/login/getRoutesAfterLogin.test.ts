import { getRoutesAfterLogin } from "./getRoutesAfterLogin";

const home = { key: "home", name: "Home" };
const story = { key: "story", name: "StoryDetail" };
const login = { key: "login", name: "Auth" };
const code = { key: "code", name: "Otp" };
const tab = (screen: string) => ({ params: { screen } });

test.each([
  ["the screen that asked", [home, story, login], { navigateTo: true, opener: "story" }, [home, story]],
  [
    "the screen that asked, after a code",
    [home, story, login, code],
    { navigateTo: "StoryDetail", opener: "story" },
    [home, story],
  ],
  ["the front page as it was, when nobody wants the reader back", [home, story, login], { opener: "story" }, [home]],
  ["a front page, when the login was the first screen", [login, code], {}, [{ name: "Home" }]],
  ["a tab", [login], { navigateTo: "Menu" }, [{ name: "Home", ...tab("Menu") }]],
  [
    "a tab of the front page beneath",
    [home, login],
    { navigateTo: "Podcast", opener: "gone" },
    [{ ...home, ...tab("Podcast") }],
  ],
  [
    "a screen above the front page",
    [login],
    { navigateTo: "Saved", navigateParams: { a: 1 } },
    [{ name: "Home" }, { name: "Saved", params: { a: 1 } }],
  ],
  ["the front page, for a name that is no screen", [login], { navigateTo: "Video" }, [{ name: "Home" }]],
  ["the front page, for the screen that asked when there is none", [login], { navigateTo: true }, [{ name: "Home" }]],
])("a login leads to %s", (_, routes, place, left) => {
  expect(getRoutesAfterLogin(routes, place)).toEqual(left);
});
