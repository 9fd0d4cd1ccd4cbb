import { callCrashReporter } from "../../platform/vendors/analytics";
import { watchUncaughtErrors } from "../../platform/vendors/uncaughtErrors";
import { ENVIRONMENT } from "../config/build";
import { SENTRY_DSN } from "../config/settings";
import type { navigationRef } from "../rootNavigation";
import { toCrashReport } from "./toCrashReport";

export const reportCrash = (error: unknown) => callCrashReporter("report", toCrashReport(error));

/** Call this once, before the first screen renders. */
export function startCrashReports() {
  callCrashReporter("initialize", { dsn: SENTRY_DSN, environment: ENVIRONMENT });
  watchUncaughtErrors(reportCrash);
}

/** Reports how long each navigation takes, from the action until the new screen is focused. */
export function traceScreens(navigationContainer: typeof navigationRef) {
  let startedAt = 0;
  navigationContainer.addListener("__unsafe_action__", () => (startedAt = Date.now()));
  navigationContainer.addListener("state", () => {
    const screen = navigationContainer.getCurrentRoute();
    if (startedAt && screen) callCrashReporter("trace", screen.name, Date.now() - startedAt);
    startedAt = 0;
  });
}

/** Adds the user to later crash reports. */
export function onSignIn(userId: string | number, email = "") {
  callCrashReporter("log", "User signed in.");
  callCrashReporter("setUserId", String(userId));
  callCrashReporter("setAttributes", { email });
}
