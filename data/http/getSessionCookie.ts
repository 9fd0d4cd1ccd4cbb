import { getField } from "../store/plainObject";

/** Returns the session cookie that a response sets. */
export function getSessionCookie(headers: unknown): string | undefined {
  const cookie = [getField(headers, "set-cookie")].flat()[0];
  return typeof cookie === "string" && cookie.startsWith("qt-auth=") ? cookie : undefined;
}
