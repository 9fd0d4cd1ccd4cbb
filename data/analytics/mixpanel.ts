import { callProductAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { MIXPANEL_PROJECT_TOKEN } from "../config/settings";

/** Client for product analytics. */
export const mixpanel = {
  init: () => callProductAnalytics("initialize", MIXPANEL_PROJECT_TOKEN),
  track: (name: string, properties: EventParameters = {}) => callProductAnalytics("track", name, properties),
  people: {
    increment: (property: string, amount: number) => callProductAnalytics("incrementProfileNumber", property, amount),
    set: (property: string, value: unknown) => callProductAnalytics("setProfileProperty", property, value),
  },
  /** Call this on logout, so that later events aren't added to the profile of this user. */
  reset: () => callProductAnalytics("reset"),
};

export type Mixpanel = typeof mixpanel;
