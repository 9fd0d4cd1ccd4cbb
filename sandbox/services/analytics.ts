import { lookUp } from "../../data/utilities/lookUp";
import { fields, text, type Service } from "../server/service";
import { takesCalls } from "./vendorKit";

/** The service's own names for its standard events. */
const standardEvents = {
  logAppOpen: "app_open",
  logLogin: "login",
  logSignUp: "sign_up",
  logScreenView: "screen_view",
  logSelectContent: "select_content",
  logShare: "share",
};

export const eventAnalytics: Service = {
  name: "eventAnalytics",
  unlisted: true,
  settings: (origin) => ({ EVENT_ANALYTICS_BASE_URL: origin }),
  open: takesCalls("eventAnalytics", ({ operation, given: [first, second] }) => {
    if (operation === "logEvent") return { name: text(first), attributes: fields(second) };
    const name = lookUp(standardEvents, operation);
    return name ? { name, attributes: fields(first) } : null;
  }),
};

/** Hears again of some events that the panel has shown already. */
export const productAnalytics: Service = {
  name: "productAnalytics",
  unlisted: true,
  settings: (origin) => ({
    MIXPANEL_PROJECT_TOKEN: "0123456789abcdef0123456789abcdef",
    PRODUCT_ANALYTICS_BASE_URL: origin,
  }),
  open: takesCalls("productAnalytics", () => null),
};

export const crashReports: Service = {
  name: "crashReports",
  unlisted: true,
  settings: (origin) => ({ CRASH_REPORTS_BASE_URL: origin }),
  open: takesCalls("crashReports", ({ operation, given: [report] }) =>
    operation === "report" ? { name: "crash_report", attributes: fields(report) } : null,
  ),
};
