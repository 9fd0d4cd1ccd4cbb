import type { CrashReport } from "../../platform/vendors/analyticsCalls";
import { getField } from "../store/plainObject";

/** Queries carry tokens. The line and column that follow an address in a stack stay. */
const withoutQueries = (text: string) =>
  text.replace(/(\/[^\s?#"'()<>]*)[?#][^\s"'()<>]*?(?=(:\d+)*(?:[\s"'()<>]|$))/g, "$1");

const getText = (error: unknown, field: string) => {
  const value = error instanceof Error ? error[field as keyof Error] : getField(error, field);
  return typeof value === "string" ? withoutQueries(value) : undefined;
};

/** Of a failure only what it says and where: no headers, no body, no query. */
export const toCrashReport = (error: unknown): CrashReport => ({
  name: getText(error, "name") ?? "Error",
  message: getText(error, "message") ?? withoutQueries(String(error)),
  stack: getText(error, "stack"),
});
