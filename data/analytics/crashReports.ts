import { askCrashReports } from "../../platform/vendors/analytics";
import { watchUncaughtErrors } from "../../platform/vendors/uncaughtErrors";
import { ENVIRONMENT } from "../config/build";
import { SENTRY_DSN } from "../config/settings";
import type { navigationRef } from "../navigationHandle";
import { crashReport } from "./crashReport";

export const reportCrash = (error: unknown) => askCrashReports("report", crashReport(error));

/** Once, before the first screen. */
export function startCrashReports() {
  askCrashReports("initialize", { dsn: SENTRY_DSN, environment: ENVIRONMENT });
  watchUncaughtErrors(reportCrash);
}

/** Measures every change of screen, from the request until the new screen is there. */
export function traceScreens(container: typeof navigationRef) {
  let start = 0;
  container.addListener("__unsafe_action__", () => (start = Date.now()));
  container.addListener("state", () => {
    const screen = container.getCurrentRoute();
    if (start && screen) askCrashReports("trace", screen.name, Date.now() - start);
    start = 0;
  });
}

/** Later reports tell whose they are. */
export function onSignIn(userId: string | number, email = "") {
  askCrashReports("log", "User signed in.");
  askCrashReports("setUserId", String(userId));
  askCrashReports("setAttributes", { email });
}
