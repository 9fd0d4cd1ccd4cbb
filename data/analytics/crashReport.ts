import type { CrashReport } from "../../platform/vendors/analyticsCalls";
import { own } from "../store/fields";

/** Queries carry tokens. The line and column that follow an address in a stack stay. */
const withoutQueries = (text: string) =>
  text.replace(/(\/[^\s?#"'()<>]*)[?#][^\s"'()<>]*?(?=(:\d+)*(?:[\s"'()<>]|$))/g, "$1");

const textOf = (error: unknown, field: string) => {
  const value = error instanceof Error ? error[field as keyof Error] : own(error, field);
  return typeof value === "string" ? withoutQueries(value) : undefined;
};

/** Of a failure only what it says and where: no headers, no body, no query. */
export const crashReport = (error: unknown): CrashReport => ({
  name: textOf(error, "name") ?? "Error",
  message: textOf(error, "message") ?? withoutQueries(String(error)),
  stack: textOf(error, "stack"),
});
