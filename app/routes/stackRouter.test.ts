import { CommonActions, StackActions, StackRouter, type ParamListBase } from "@react-navigation/native";

import { routeNames } from "../../data/records/routes";
import { getField } from "../../data/store/plainObject";
import { stackRouter } from "./stackRouter";

const { navigate } = CommonActions;
const { push, replace } = StackActions;

const originalRouter = StackRouter({});
const router = { ...originalRouter, ...stackRouter(originalRouter) };
const options = { routeNames: [...routeNames], routeParamList: {} as ParamListBase, routeGetIdList: {} };

const story = (storyId: string) => ({ storyId, storyInfo: { id: storyId } });
const home = { name: "Home" };
const saved = { name: "Saved" };
const storyA = { name: "StoryDetail", params: story("a") };
const link = { key: "link", name: "LinkingScreen" };
const openLinkedStory = (storyId: string) => ({ ...replace("StoryDetail", story(storyId)), source: "link" });

test.each([
  ["returns to an open screen", [home, saved, { name: "Settings" }], navigate("Saved"), "Home, Saved"],
  ["keeps a story above an open screen", [home, saved, storyA], navigate("Saved"), "Home, Saved, a, Saved"],
  ["keeps a story when another one opens", [home, storyA], navigate("StoryDetail", story("b")), "Home, a, b"],
  ["closes stories to return to a tab", [home, storyA], navigate("Menu"), "Home"],
  ["opens one screen after a double tap", [home, storyA], push("StoryDetail", story("a")), "Home, a"],
  ["opens one screen after a double tap on Home", [home, storyA], navigate("StoryDetail", story("a")), "Home, a"],
  ["replaces a link with its story", [home, storyA, link], openLinkedStory("b"), "Home, a, b"],
  ["returns from a link to its open story", [home, storyA, link], openLinkedStory("a"), "Home, a"],
])("%s", (_, routes, action, expectedScreens) => {
  const state = router.getRehydratedState({ index: routes.length - 1, routes }, options);
  const newRoutes = router.getStateForAction(state, action, options)?.routes ?? [];
  expect(newRoutes.map(({ name, params }) => getField(params, "storyId") ?? name).join(", ")).toBe(expectedScreens);
});

test("unlocks the open story with the token of a gift link", () => {
  const state = router.getRehydratedState({ index: 1, routes: [home, storyA] }, options);
  const newState = router.getStateForAction(state, push("StoryDetail", { storyId: "a", token: "t" }), options);
  expect(newState?.routes).toEqual([state.routes[0], { ...state.routes[1], params: { ...story("a"), token: "t" } }]);
});
