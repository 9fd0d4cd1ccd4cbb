import { fromOutside } from "../links/fromOutside.web";
import type { EngagementReport, EngagementReports } from "./engagementReports";

/** A browser has no kit: whoever shows the app in a frame plays it. */
export const engagementReports = {
  subscribe: (told) => fromOutside("engagement", (report) => told(report as EngagementReport)),
} satisfies EngagementReports;
