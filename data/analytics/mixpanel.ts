import { callProductAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { MIXPANEL_PROJECT_TOKEN } from "../config/settings";

/** Client for product analytics. */
export const mixpanel = {
  init: () => callProductAnalytics("initialize", MIXPANEL_PROJECT_TOKEN),
  track: (name: string, properties: EventParameters = {}) => callProductAnalytics("track", name, properties),
  people: {
    increment: (property: string, amount: number) => callProductAnalytics("incrementPerson", property, amount),
    set: (property: string, value: unknown) => callProductAnalytics("setPerson", property, value),
  },
  /** Separates the events of the next user from those of this one. */
  reset: () => callProductAnalytics("reset"),
};

export type Mixpanel = typeof mixpanel;
