import type { Page } from "@playwright/test";

import { content, type TestUser } from "../sandbox/content";
import type { Sandbox } from "../sandbox/sandbox";
import { getField, press } from "./phone";

/** Stored values of a guest who has finished onboarding. */
export const guestStorage = { onBoarded: "true", isSkipped: "true" };

export const findTestUser = (accountType: TestUser["accountType"]) =>
  content.testUsers.find((user) => user.accountType === accountType)!;

/**
 * Logs in with a request to the sandbox, and returns the session cookie. Use the result as headers of a request, or as
 * stored values of the app.
 */
export async function createSession(user: TestUser, { settings }: Sandbox) {
  const response = await fetch(`${settings.AUTH_BASE_URL}/api/auth/v1/login`, {
    method: "POST",
    body: JSON.stringify(user),
  });
  return { cookie: response.headers.getSetCookie()[0] ?? "" };
}

/** Logs in on the login screen, which must be open. */
export async function logIn(page: Page, { email, password }: Pick<TestUser, "email" | "password">) {
  await getField(page, "Please enter your Email").fill(email);
  await press(page, "Continue");
  await getField(page, "Please enter Your Password").fill(password);
  await press(page, "Login");
}
