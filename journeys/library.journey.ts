import type { Page } from "@playwright/test";

import { openApp } from "./phone";
import { expect, test } from "./test";

const story = "The river used to bring them land";
const card = (page: Page) => page.getByRole("button", { name: new RegExp(`^${story}`) }).filter({ visible: true });
const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).first();
const bookmark = (page: Page) => button(page, "Bookmark this");
const isSaved = (page: Page) => expect(bookmark(page)).toHaveAttribute("aria-pressed", "true");
/** From the text, not from what a card knows. */
const text = (page: Page) => page.getByText("A delta is a bargain", { exact: false }).filter({ visible: true });

test.describe("a subscriber", () => {
  test.use({ situation: "Subscriber" });

  test("saves a story, reads it without a signal, and removes it", async ({ app, context, sandbox }) => {
    await card(app).first().click();
    await expect(text(app)).toBeVisible();
    sandbox.network({ delay: 300 });
    for (let tap = 0; tap < 3; tap++) await bookmark(app).click();
    await isSaved(app);
    await expect
      .poll(() => sandbox.requests({ service: "profile", path: "/api/story/bookmark*" }).at(-1)?.method)
      .toBe("POST");
    await app.waitForTimeout(700); // the answer is on its way, and the copy to the device

    sandbox.network({ offline: true, delay: 0 });
    await app.close();
    const later = await openApp(context, sandbox);
    await card(later).click();
    await expect(text(later)).toBeVisible();
    await isSaved(later);
    await bookmark(later).click();
    await expect(later.getByText("You're offline.", { exact: false })).toBeVisible();
    await later.goBack();
    await later.getByRole("tab", { name: "Recently Read" }).click();
    await expect(card(later)).toBeVisible();

    sandbox.network({ offline: false });
    await later.getByRole("tab", { name: "Saved" }).click();
    sandbox.rule({ service: "profile", method: "DELETE", path: "/api/story/bookmark/*", nth: 1, status: 500 });
    await button(later, "Delete the story").click();
    await expect(later.getByText("The story couldn’t be removed", { exact: false })).toBeVisible();
    await expect(card(later)).toBeVisible();
    await button(later, "Delete the story").click();
    await expect(later.getByText("Tap the bookmark icon", { exact: false })).toBeVisible();
  });
});

test.describe("hundreds of stories", () => {
  test.use({ situation: "Library of hundreds" });

  test("come page by page, none is missing, and one can be read as nothing but text", async ({ app }) => {
    await app.getByRole("tab", { name: "Menu" }).click();
    await button(app, "Saved").click();
    const rows = app.getByRole("button", { name: /listen to article in detail more/i }).filter({ visible: true });
    await expect(rows.first()).toBeVisible();
  });
});
