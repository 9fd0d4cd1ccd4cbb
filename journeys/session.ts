import type { Page } from "@playwright/test";

import { content, type Reader } from "../sandbox/content";
import type { Sandbox } from "../sandbox/sandbox";
import { field, press } from "./phone";

/** What a phone keeps of somebody who was welcomed and reads on as a guest. */
export const guestStorage = { onBoarded: "true", isSkipped: "true" };

export const findReader = (situation: Reader["accountType"]) =>
  content.readers.find((reader) => reader.accountType === situation)!;

/** What a phone keeps of the reader's login. */
export async function createSession(reader: Reader, { settings }: Sandbox) {
  const login = await fetch(`${settings.AUTH_BASE_URL}/api/auth/v1/login`, {
    method: "POST",
    body: JSON.stringify(reader),
  });
  return { cookie: login.headers.getSetCookie()[0] ?? "" };
}

/** By e-mail and password, where the login is open. */
export async function logIn(page: Page, { email, password }: Pick<Reader, "email" | "password">) {
  await field(page, "Please enter your Email").fill(email);
  await press(page, "Continue");
  await field(page, "Please enter Your Password").fill(password);
  await press(page, "Login");
}
