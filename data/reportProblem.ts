import { callCrashReporter } from "../platform/vendors/analytics";
import { toCrashReport } from "./analytics/toCrashReport";

/** Logs and reports an error that neither the caller nor the user can do anything about. */
export function reportProblem(error: unknown) {
  const report = toCrashReport(error);
  console.error(report.stack ?? `${report.name}: ${report.message}`);
  callCrashReporter("report", report);
}
