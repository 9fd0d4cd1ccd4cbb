import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";

import { isTabName } from "../../data/records/routes";
import { getField } from "../../data/store/plainObject";

type StackState = StackNavigationState<ParamListBase>;
type StackRouter<Action extends NavigationAction> = Router<StackState, Action>;

interface ScreenTarget {
  name: string;
  params?: object;
  pop?: boolean;
}

/** Returns true if an open screen already shows the target. For a story, only the id matters, not e.g. a gift token. */
function isSameScreen(route: StackState["routes"][number] | undefined, { name, params }: ScreenTarget) {
  const keys = name === "StoryDetail" ? ["storyId"] : Object.keys({ ...route?.params, ...params });
  return route?.name === name && keys.every((key) => getField(route.params, key) === getField(params, key));
}

/** Returns true if an open story would close when the user returns to this screen. Home always closes all stories. */
function isBelowStory({ routes }: StackState, { name }: ScreenTarget) {
  const index = routes.findLastIndex((route) => route.name === name);
  return index > 0 && routes.slice(index).some((route) => route.name === "StoryDetail");
}

/** Returns true if LinkingScreen has loaded a link to the screen below, and therefore only has to close. */
function isOpenBelowLink({ routes }: StackState, { source, payload }: NavigationAction) {
  const index = routes.findIndex(({ key }) => key === source);
  return routes[index]?.name === "LinkingScreen" && isSameScreen(routes[index - 1], payload as ScreenTarget);
}

/**
 * Overrides the stack's router, so that `navigate` can also open a tab by name, and return to an open screen. Never
 * opens a second copy above the same screen, e.g. after a double tap, or after a link to the open story.
 */
export const stackRouter = <Action extends NavigationAction>(
  originalRouter: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    const { routes, index } = state;
    const target = action.payload as ScreenTarget;
    const getNewState = (changes: Partial<NavigationAction>) =>
      originalRouter.getStateForAction(state, { ...action, ...changes }, options);

    // Users expect to go back to the story that they were reading. So open a new screen above the story.
    if (action.type === "PUSH" || (action.type === "NAVIGATE" && isBelowStory(state, target)))
      return isSameScreen(routes[index], target)
        ? getNewState({ type: "NAVIGATE", payload: { ...target, merge: true } }) // only updates the params
        : getNewState({ type: "PUSH" });
    if (action.type === "REPLACE" && isOpenBelowLink(state, action))
      return getNewState({ type: "POP", payload: { count: 1 } });
    if (action.type !== "NAVIGATE") return getNewState({});
    // `pop` returns to an open screen and closes those above it. Use it by default, except for LinkingScreen, which
    // replaces itself with the linked screen.
    const pop = target.name !== "LinkingScreen" && (target.pop ?? true);
    const payload = { ...target, pop };
    // A tab isn't a route of the stack. To open a tab, navigate to "Home", and pass the tab as a param.
    const stackPayload = isTabName(payload.name)
      ? { ...payload, name: "Home", params: { screen: payload.name, params: payload.params } }
      : payload;
    return getNewState({ payload: stackPayload });
  },
});
