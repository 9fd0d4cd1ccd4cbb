import type { NavigationAction, ParamListBase, Router, StackNavigationState } from "@react-navigation/native";

import { isTabName } from "../../data/records/routes";

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

/**
 * Callers ask for a tab by its own name, and expect to return to a screen that is open: both are settled here, for
 * every `navigate` that reaches the stack.
 */
export const stackRouter = <Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== "NAVIGATE") return original.getStateForAction(state, action, options);
    const originalPayload = action.payload as { name?: string; params?: object; pop?: boolean };
    // A page that is still looked for comes to the front by itself: what was opened above it meanwhile stays.
    const pop = originalPayload.name !== "LinkingScreen" && (originalPayload.pop ?? true); // a screen's own navigate says undefined
    const payload = { ...originalPayload, pop };
    const stackPayload = isTabName(payload.name)
      ? { ...payload, name: "Home", params: { screen: payload.name, params: payload.params } }
      : payload;
    return original.getStateForAction(state, { ...action, payload: stackPayload }, options);
  },
});
