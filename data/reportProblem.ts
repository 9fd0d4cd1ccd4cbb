import { callCrashReporter } from "../platform/vendors/analytics";
import { toCrashReport } from "./analytics/toCrashReport";

/** Logs an error that neither the caller nor the user can fix, and sends a crash report. */
export function reportProblem(error: unknown) {
  const report = toCrashReport(error);
  console.error(report.stack ?? `${report.name}: ${report.message}`);
  callCrashReporter("report", report);
}
