import type { CrashReport } from "../../platform/vendors/analyticsCalls";
import { getField } from "../store/plainObject";

/** Removes the queries of URLs, because they contain tokens. Keeps the line and column in stack traces. */
const removeQueryStrings = (text: string) =>
  text.replace(/(\/[^\s?#"'()<>]*)[?#][^\s"'()<>]*?(?=(:\d+)*(?:[\s"'()<>]|$))/g, "$1");

const getErrorText = (error: unknown, field: string) => {
  const value = error instanceof Error ? error[field as keyof Error] : getField(error, field);
  return typeof value === "string" ? removeQueryStrings(value) : undefined;
};

/** Copies only name, message and stack, because errors of requests also contain headers and tokens. */
export const toCrashReport = (error: unknown): CrashReport => ({
  name: getErrorText(error, "name") ?? "Error",
  message: getErrorText(error, "message") ?? removeQueryStrings(String(error)),
  stack: getErrorText(error, "stack"),
});
