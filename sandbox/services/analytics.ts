/*
 * Defines the services that receive the calls of the app's analytics and crash report SDKs. Each
 * one gives `createSdkCallRoutes` a function that turns a call into an event with a name and
 * attributes, or into null if there is nothing to record. Their settings direct the app to the
 * sandbox's own origin.
 */
import { lookUp } from "../../data/utilities/lookUp";
import { toPlainObject, toText, type Service } from "../server/service";
import { createSdkCallRoutes } from "./sdkCalls";

/** Names under which the analytics service records its standard events. */
const standardEvents = {
  logAppOpen: "app_open",
  logLogin: "login",
  logSignUp: "sign_up",
  logScreenView: "screen_view",
  logSelectContent: "select_content",
  logShare: "share",
};

export const eventAnalyticsService: Service = {
  name: "eventAnalytics",
  isHiddenInPanel: true,
  createSettings: (origin) => ({ EVENT_ANALYTICS_BASE_URL: origin }),
  createRoutes: createSdkCallRoutes("eventAnalytics", ({ operation, args: [first, second] }) => {
    // Custom events have their name in the first argument and the attributes in the second. The
    // standard events below have no name argument, so their attributes come first: `logShare({ id:
    // 1 })` becomes "share" with `{ id: 1 }`.
    if (operation === "logEvent") return { name: toText(first), attributes: toPlainObject(second) };
    const name = lookUp(standardEvents, operation);
    return name ? { name, attributes: toPlainObject(first) } : null;
  }),
};

/**
 * Receives the same events as `eventAnalyticsService`. Doesn't record them, because the control panel would show them
 * twice.
 */
export const productAnalyticsService: Service = {
  name: "productAnalytics",
  isHiddenInPanel: true,
  createSettings: (origin) => ({
    MIXPANEL_PROJECT_TOKEN: "0123456789abcdef0123456789abcdef",
    PRODUCT_ANALYTICS_BASE_URL: origin,
  }),
  createRoutes: createSdkCallRoutes("productAnalytics", () => null),
};

/**
 * Only the operation "report" becomes an event, and its first argument supplies the attributes.
 */
export const crashReportsService: Service = {
  name: "crashReports",
  isHiddenInPanel: true,
  createSettings: (origin) => ({ CRASH_REPORTS_BASE_URL: origin }),
  createRoutes: createSdkCallRoutes("crashReports", ({ operation, args: [report] }) =>
    operation === "report" ? { name: "crash_report", attributes: toPlainObject(report) } : null,
  ),
};
