import type { Page } from "@playwright/test";

import type { Control } from "../sandbox/control";
import { field, openApp, press, scroll } from "./phone";
import { guestStorage, logIn, findReader } from "./session";
import { expect, test } from "./test";

const free = findReader("free");
const asha = { email: "asha@kestoria.example.com", password: "monsoon-letters" };
const locked = { id: "eleven-minute-bill", headline: /The law on your land records was passed in eleven minutes/ };

const email = "Please enter your Email";
const password = "Please enter Your Password";

/** The services that were told a secret, in whatever way. */
const findServicesThatReceived = (sandbox: Control, secret: string) => {
  const told = sandbox.requests().filter((request) => JSON.stringify(request).includes(secret));
  return [...new Set(told.map(({ service }) => service))].sort();
};

/** Reads a story for subscribers until it asks who is reading. */
async function readToTheEnd(page: Page) {
  await expect(page.getByRole("heading", { name: locked.headline })).toBeVisible();
  const ask = page.getByRole("button", { name: "Login here if already a subscriber" });
  await expect(async () => {
    await scroll(page, 1500);
    await expect(ask).toBeVisible({ timeout: 500 });
  }).toPass();
  await ask.click();
}

test.describe("from a story for subscribers", () => {
  const link = `https://www.kestoria.example.com/story-detail?story_id=${locked.id}`;
  test.use({ opening: { storage: guestStorage, link } });

  test("a reader registers with a code, and is back in the story", async ({ app, sandbox }) => {
    await readToTheEnd(app);
    await press(app, "Create New Account");
    await field(app, "Please enter Your Name").fill("Asha Verlan");
    await field(app, email).fill(free.email);
    await field(app, password).fill("monsoon-letters");
    await press(app, "Create Your Account");
    await expect(app.getByText("Email already exists", { exact: true })).toBeVisible();

    await field(app, email).fill("asha@kestoria.example.com");
    await app.getByRole("button", { name: "Create Your Account" }).dblclick();
    await field(app, "Enter OTP").fill("1");
    await press(app, "Verify OTP");
    await expect(app.getByText("Invalid OTP", { exact: true }).first()).toBeVisible();
    await press(app, "Resend OTP");
    await expect.poll(() => sandbox.emails().length).toBe(2);
    const code = sandbox.lastCode() ?? "";
    await field(app, "Enter OTP").fill(code);
    await press(app, "Verify OTP");

    await expect(app.getByRole("heading", { name: locked.headline })).toBeVisible();
    await expect(app.getByRole("button", { name: "Verify OTP" })).toBeHidden();
    expect(sandbox.requests({ path: "/api/auth/v1/signup" }).map(({ status }) => status)).toEqual([409, 201]);

    const [token = "", plansToken = ""] = await app.evaluate(() =>
      ["token", "accessTypeToken"].map((key) => localStorage.getItem(key) ?? ""),
    );
    await expect.poll(() => findServicesThatReceived(sandbox, token)).toEqual(["profile"]);
    await expect.poll(() => findServicesThatReceived(sandbox, plansToken)).toEqual(["subscriptions"]);
    expect(["content", "members"]).toEqual(expect.arrayContaining(findServicesThatReceived(sandbox, "qt-auth=")));
    expect(findServicesThatReceived(sandbox, "monsoon-letters")).toEqual(["members"]);
    expect(findServicesThatReceived(sandbox, `"otp":"${code}"`)).toEqual(["members"]);
  });

  async function register(app: Page) {
    await readToTheEnd(app);
    await press(app, "Create New Account");
    await field(app, "Please enter Your Name").fill("Asha Verlan");
    await field(app, email).fill(asha.email);
    await field(app, password).fill(asha.password);
    await press(app, "Create Your Account");
  }

  test("a reader who goes back while the last step runs is logged in, and back in the story", async ({
    app,
    sandbox,
  }) => {
    await register(app);
    await expect(field(app, "Enter OTP")).toBeVisible();
    await field(app, "Enter OTP").fill(sandbox.lastCode() ?? "");
    const lastStep = { service: "profile", path: "/api/users/" };
    sandbox.rule({ ...lastStep, nth: 1, delay: 5000 });
    await press(app, "Verify OTP");
    await expect.poll(() => sandbox.requests(lastStep).length).toBe(1);
    await app.goBack();
    await expect(app.getByRole("heading", { name: "Create a new account" })).toBeVisible();
    await expect(app.getByRole("heading", { name: locked.headline })).toBeVisible();
    await expect(app.getByRole("heading", { name: "Create a new account" })).toBeHidden();
  });

  test("a login that was closed leads nowhere, and one that is refused starts anew", async ({ app, sandbox }) => {
    const sendsCode = { service: "members", path: "*/send-otp" };
    sandbox.rule({ ...sendsCode, nth: 1, delay: 10_000 });
    await register(app);
    await expect.poll(() => sandbox.requests(sendsCode).length).toBe(1);
    await press(app, "Close Authentication Modal");
    await press(app, "Close Authentication Modal");
    await expect.poll(() => sandbox.requests(sendsCode)[0]?.status).toBe(200);
    await app.waitForTimeout(500); // for a screen that must not come
    await expect(field(app, "Enter OTP")).toBeHidden();

    await scroll(app, -1500);
    await readToTheEnd(app);
    await logIn(app, asha);
    await expect(field(app, "Enter OTP")).toBeVisible();
    await field(app, "Enter OTP").fill(sandbox.lastCode() ?? "");
    sandbox.rule({ service: "members", path: "*/access-token/*", nth: 2, status: 401 });
    await press(app, "Verify OTP");
    await expect(app.getByText("Something went wrong. Please try login again.")).toBeVisible();
    await expect(field(app, "Enter OTP")).toBeHidden();
    await logIn(app, asha);
    await expect(app.getByRole("heading", { name: locked.headline })).toBeVisible();
    await expect(app.getByRole("heading", { name: "Login or create a new account" })).toBeHidden();
  });

  test("a subscriber logs in with Google, and reads on", async ({ app, context, sandbox }) => {
    await readToTheEnd(app);
    const opened = context.waitForEvent("page");
    await press(app, "Sign in with Google");
    const provider = await opened;
    await provider.evaluate(() => opener.postMessage("?token=somebody-else", "*"));
    await provider.getByRole("button", { name: findReader("subscriber").email }).click();
    await expect(app.getByRole("heading", { name: locked.headline })).toBeVisible();
    const told = () => sandbox.requests({ service: "profile", path: "/api/users/" }).map(({ body }) => body);
    await expect.poll(told).toContainEqual(expect.objectContaining({ is_subscribed: true }));
  });
});

test.describe("from the first screen", () => {
  test.use({ opening: { storage: { onBoarded: "true" } } });

  test("a reader who mistyped the password logs in, and still is after a restart without a connection", async ({
    app,
    context,
    sandbox,
  }) => {
    await logIn(app, { ...free, password: "reader-fee" });
    await expect(app.getByText("Wrong email or password").first()).toBeVisible();
    await expect(field(app, password)).toHaveValue("reader-fee");
    await field(app, password).fill(free.password);
    await press(app, "Login");
    await app.getByRole("tab", { name: "Menu" }).click();
    await expect(app.getByText(free.name)).toBeVisible();

    sandbox.network({ offline: true });
    await app.close();
    const again = await openApp(context, sandbox);
    const menu = again.getByRole("tab", { name: "Menu", includeHidden: true });
    await expect(menu).toBeAttached();
    await expect(menu).toBeHidden(); // such a start leads to what is saved
    await again.goBack();
    await menu.click();
    await expect(again.getByText(free.name)).toBeVisible();
  });

  test("services that fail or say nothing neither hold up a reader's start nor log them out", async ({
    app,
    sandbox,
  }) => {
    await logIn(app, free);
    await expect(app.getByRole("tab", { name: "Home" })).toBeVisible();
    for (const rule of [
      { service: "content", path: "/api/v1/members/me", status: 500 },
      { service: "profile", silent: true },
    ]) {
      sandbox.rule(rule);
      await app.reload();
      await app.getByRole("tab", { name: "Menu" }).click();
      await expect(app.getByText(free.name)).toBeVisible();
    }
  });

  test("a reader who forgot the password sets a new one with a code, and logs in with it", async ({ app, sandbox }) => {
    await press(app, "Forgot Password");
    await field(app, email).fill(free.email);
    await press(app, "Submit");
    await field(app, "Enter Your OTP").fill("1");
    await field(app, "Enter Your Password").fill("kite-season");
    await field(app, "Enter Confirm Password").fill("kite-season");
    await press(app, "Verify OTP");
    await expect(app.getByText("Invalid OTP or member not found").first()).toBeVisible();
    await field(app, "Enter Your OTP").fill(sandbox.lastCode() ?? "");
    await press(app, "Verify OTP");
    await logIn(app, { ...free, password: "kite-season" });
    await expect(app.getByRole("tab", { name: "Home" })).toBeVisible();
  });
});
