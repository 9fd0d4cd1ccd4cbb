import type { CrashReport } from "../../platform/vendors/analyticsCalls";
import { getField } from "../store/plainObject";

/** Removes query strings from URLs, because they can contain tokens. Keeps line and column numbers in stack traces. */
const removeQueryStrings = (text: string) =>
  text.replace(/(\/[^\s?#"'()<>]*)[?#][^\s"'()<>]*?(?=(:\d+)*(?:[\s"'()<>]|$))/g, "$1");

const getErrorText = (error: unknown, field: string) => {
  const value = error instanceof Error ? error[field as keyof Error] : getField(error, field);
  return typeof value === "string" ? removeQueryStrings(value) : undefined;
};

/** Copies only the name, message and stack, because request errors also contain headers and tokens. */
export const toCrashReport = (error: unknown): CrashReport => ({
  name: getErrorText(error, "name") ?? "Error",
  message: getErrorText(error, "message") ?? removeQueryStrings(String(error)),
  stack: getErrorText(error, "stack"),
});
