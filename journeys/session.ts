import type { Page } from "@playwright/test";

import { content, type Reader } from "../sandbox/content";
import type { Sandbox } from "../sandbox/sandbox";
import { field, press } from "./phone";

/** Stored values of a guest who has finished onboarding. */
export const guestStorage = { onBoarded: "true", isSkipped: "true" };

export const findReader = (accountType: Reader["accountType"]) =>
  content.readers.find((reader) => reader.accountType === accountType)!;

/** Logs in at the sandbox, and returns the values that the app stores after a login. */
export async function createSession(reader: Reader, { settings }: Sandbox) {
  const response = await fetch(`${settings.AUTH_BASE_URL}/api/auth/v1/login`, {
    method: "POST",
    body: JSON.stringify(reader),
  });
  return { cookie: response.headers.getSetCookie()[0] ?? "" };
}

/** Fills in the login screen, which must be open. */
export async function logIn(page: Page, { email, password }: Pick<Reader, "email" | "password">) {
  await field(page, "Please enter your Email").fill(email);
  await press(page, "Continue");
  await field(page, "Please enter Your Password").fill(password);
  await press(page, "Login");
}
