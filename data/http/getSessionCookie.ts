import { getField } from "../store/plainObject";

/** The session that an answer begins, if it begins one. */
export function getSessionCookie(headers: unknown): string | undefined {
  const cookie = [getField(headers, "set-cookie")].flat()[0];
  return typeof cookie === "string" && cookie.startsWith("qt-auth=") ? cookie : undefined;
}
