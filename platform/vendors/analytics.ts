import {
  crashReportCalls,
  eventAnalyticsCalls,
  productAnalyticsCalls,
  type CrashReportOperations,
  type EventAnalyticsOperations,
  type ProductAnalyticsOperations,
} from "./analyticsCalls";
import { pageSettings } from "../network/pageSettings";
import { vendorKit } from "./vendorKit";

export const askEventAnalytics = vendorKit<EventAnalyticsOperations>({
  name: "eventAnalytics",
  calls: eventAnalyticsCalls,
  address: pageSettings.EVENT_ANALYTICS_BASE_URL ?? process.env.EXPO_PUBLIC_EVENT_ANALYTICS_BASE_URL,
});

export const askProductAnalytics = vendorKit<ProductAnalyticsOperations>({
  name: "productAnalytics",
  calls: productAnalyticsCalls,
  address: pageSettings.PRODUCT_ANALYTICS_BASE_URL ?? process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_BASE_URL,
});

export const askCrashReports = vendorKit<CrashReportOperations>({
  name: "crashReport",
  calls: crashReportCalls,
  address: pageSettings.CRASH_REPORTS_BASE_URL ?? process.env.EXPO_PUBLIC_CRASH_REPORTS_BASE_URL,
});
