import { callCrashReporter } from "../platform/vendors/analytics";
import { toCrashReport } from "./analytics/toCrashReport";

/** For failures that no reader needs to hear of and no caller can mend. */
export function reportProblem(error: unknown) {
  const report = toCrashReport(error);
  console.error(report.stack ?? `${report.name}: ${report.message}`);
  callCrashReporter("report", report);
}
