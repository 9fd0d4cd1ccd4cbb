import { askProductAnalytics } from "../../platform/vendors/analytics";
import type { EventParameters } from "../../platform/vendors/analyticsCalls";
import { MIXPANEL_PROJECT_TOKEN } from "../config/settings";

/** The client of product analytics. */
export const mixpanel = {
  init: () => askProductAnalytics("initialize", MIXPANEL_PROJECT_TOKEN),
  track: (name: string, properties: EventParameters = {}) => askProductAnalytics("track", name, properties),
  people: {
    increment: (property: string, by: number) => askProductAnalytics("incrementPerson", property, by),
    set: (property: string, value: unknown) => askProductAnalytics("setPerson", property, value),
  },
  /** Whoever reads next is somebody else. */
  reset: () => askProductAnalytics("reset"),
};

export type Mixpanel = typeof mixpanel;
