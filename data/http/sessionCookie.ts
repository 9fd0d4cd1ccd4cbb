import { own } from "../store/fields";

/** The session that an answer begins, if it begins one. */
export function sessionCookieIn(headers: unknown): string | undefined {
  const cookie = [own(headers, "set-cookie")].flat()[0];
  return typeof cookie === "string" && cookie.startsWith("qt-auth=") ? cookie : undefined;
}
