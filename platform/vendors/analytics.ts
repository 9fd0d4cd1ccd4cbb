import { runtimeSettings } from "../network/runtimeSettings";
import {
  crashReportCalls,
  eventAnalyticsCalls,
  productAnalyticsCalls,
  type CrashReportOperations,
  type EventAnalyticsOperations,
  type ProductAnalyticsOperations,
} from "./analyticsCalls";
import { createSdkStub } from "./createSdkStub";

export const callEventAnalytics = createSdkStub<EventAnalyticsOperations>({
  name: "eventAnalytics",
  calls: eventAnalyticsCalls,
  url: runtimeSettings.EVENT_ANALYTICS_BASE_URL ?? process.env.EXPO_PUBLIC_EVENT_ANALYTICS_BASE_URL,
});

export const callProductAnalytics = createSdkStub<ProductAnalyticsOperations>({
  name: "productAnalytics",
  calls: productAnalyticsCalls,
  url: runtimeSettings.PRODUCT_ANALYTICS_BASE_URL ?? process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_BASE_URL,
});

export const callCrashReporter = createSdkStub<CrashReportOperations>({
  name: "crashReport",
  calls: crashReportCalls,
  url: runtimeSettings.CRASH_REPORTS_BASE_URL ?? process.env.EXPO_PUBLIC_CRASH_REPORTS_BASE_URL,
});
