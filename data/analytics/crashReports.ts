import { callCrashReporter } from "../../platform/vendors/analytics";
import { watchUncaughtErrors } from "../../platform/vendors/uncaughtErrors";
import { ENVIRONMENT } from "../config/build";
import { SENTRY_DSN } from "../config/settings";
import type { navigationRef } from "../rootNavigation";
import { toCrashReport } from "./toCrashReport";

export const reportCrash = (error: unknown) => callCrashReporter("report", toCrashReport(error));

/** Once, before the first screen. */
export function startCrashReports() {
  callCrashReporter("initialize", { dsn: SENTRY_DSN, environment: ENVIRONMENT });
  watchUncaughtErrors(reportCrash);
}

/** Measures every change of screen, from the request until the new screen is there. */
export function traceScreens(container: typeof navigationRef) {
  let start = 0;
  container.addListener("__unsafe_action__", () => (start = Date.now()));
  container.addListener("state", () => {
    const screen = container.getCurrentRoute();
    if (start && screen) callCrashReporter("trace", screen.name, Date.now() - start);
    start = 0;
  });
}

/** Later reports tell whose they are. */
export function onSignIn(userId: string | number, email = "") {
  callCrashReporter("log", "User signed in.");
  callCrashReporter("setUserId", String(userId));
  callCrashReporter("setAttributes", { email });
}
