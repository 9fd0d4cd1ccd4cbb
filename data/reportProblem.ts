import { askCrashReports } from "../platform/vendors/analytics";
import { crashReport } from "./analytics/crashReport";

/** For failures that no reader needs to hear of and no caller can mend. */
export function reportProblem(error: unknown) {
  const report = crashReport(error);
  console.error(report.stack ?? `${report.name}: ${report.message}`);
  askCrashReports("report", report);
}
