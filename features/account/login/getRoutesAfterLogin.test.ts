import { getRoutesAfterLogin } from "./getRoutesAfterLogin";

const home = { key: "home", name: "Home" };
const story = { key: "story", name: "StoryDetail" };
const login = { key: "login", name: "Auth" };
const otp = { key: "code", name: "Otp" };
const getTabParams = (screen: string) => ({ params: { screen } });

test.each([
  ["the screen that required it", [home, story, login], { navigateTo: true, loginOpenerKey: "story" }, [home, story]],
  [
    "the screen that required it, after the OTP screen",
    [home, story, login, otp],
    { navigateTo: "StoryDetail", loginOpenerKey: "story" },
    [home, story],
  ],
  [
    "the story that required it, which a notification has opened above an earlier login",
    [home, { ...login, key: "earlier" }, story, login],
    { navigateTo: "StoryDetail", loginOpenerKey: "story" },
    [home, story],
  ],
  ["Home with its state, without a target", [home, story, login], { loginOpenerKey: "story" }, [home]],
  ["a new Home, if the login was the first screen", [login, otp], {}, [{ name: "Home" }]],
  ["a tab", [login], { navigateTo: "Menu" }, [{ name: "Home", ...getTabParams("Menu") }]],
  [
    "a tab of the Home below",
    [home, login],
    { navigateTo: "Podcast", loginOpenerKey: "gone" },
    [{ ...home, ...getTabParams("Podcast") }],
  ],
  [
    "a screen above Home",
    [login],
    { navigateTo: "Saved", navigateParams: { a: 1 } },
    [{ name: "Home" }, { name: "Saved", params: { a: 1 } }],
  ],
  ["Home, if the target isn't a route", [login], { navigateTo: "Video" }, [{ name: "Home" }]],
  ["Home, if there is no screen below", [login], { navigateTo: true }, [{ name: "Home" }]],
])("a login opens %s", (_, routes, target, expected) => {
  expect(getRoutesAfterLogin(routes, target)).toEqual(expected);
});
