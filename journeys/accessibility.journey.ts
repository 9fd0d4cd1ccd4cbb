import type { Page } from "@playwright/test";

import { findAccessibilityIssues } from "./findAccessibilityIssues";
import { press } from "./phone";
import { guestStorage } from "./session";
import { expect, test } from "./test";

const tab = (page: Page, name: string) => page.getByRole("tab", { name }).click();

/** Each step of a reader who looks around, and the heading that it leads to. */
const steps: readonly [heading: string, go: (page: Page) => Promise<void>][] = [
  ["Login or create a new account", (page) => press(page, "Skip")],
  ["Create a new account", (page) => press(page, "Create New Account")],
  [
    "Top Stories",
    async (page) => {
      await press(page, "Close Authentication Modal");
      await press(page, "Close Authentication Modal");
    },
  ],
  ["LATEST EPISODES", (page) => tab(page, "Podcast")],
  ["ALL EPISODES", (page) => press(page, "Downstream")],
  [
    "OTHER EPISODES",
    (page) =>
      page
        .getByRole("button", { name: /^The river that stopped/ })
        .last()
        .click(),
  ],
  [
    "The Kestoria app is now accessible",
    async (page) => {
      await page.goBack();
      await page.goBack();
      await tab(page, "Accessibility");
      await expect(page.getByText("Screen reader compatibility")).toBeVisible();
      expect(await findAccessibilityIssues(page)).toEqual([]);
      await press(page, "Skip");
    },
  ],
  [
    "Welcome",
    async (page) => {
      await page.goBack();
      await tab(page, "Menu");
    },
  ],
  [
    "मुख्य खबरें",
    async (page) => {
      await press(page, "Kestoria English");
      expect(await findAccessibilityIssues(page)).toEqual([]);
      await page.getByRole("radio", { name: "Kestoria Hindi" }).click();
      await tab(page, "Home");
    },
  ],
  ["जहाँ स्कूल की घंटी नहीं", (page) => page.getByRole("button", { name: "टैंकर का हॉर्न बजता है" }).first().click()],
];

test("every reader can use the main screens, in both languages", async ({ app }) => {
  await app.getByRole("button", { name: "Skip" }).waitFor();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  for (const [heading, go] of steps)
    await test.step(heading, async () => {
      await go(app);
      await expect(app.getByRole("heading", { name: heading }).filter({ visible: true }).first()).toBeVisible();
      await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
    });
  await expect(app.locator("html")).toHaveAttribute("lang", "hi");
});

test.describe("with the keyboard alone", () => {
  test.use({ opening: { storage: guestStorage } });

  test("a reader goes along a row, opens a story, and goes on where it was", async ({ app }) => {
    const [first, second] = ["Ten drivers, one group chat", "The case has outlived two judges"].map((name) =>
      app.getByRole("button", { name }),
    );
    await first!.focus();
    await app.keyboard.press("Tab");
    await expect(second!).toBeFocused();
    await expect(second!).toBeInViewport({ ratio: 1 });
    await app.keyboard.press("Enter");
    await expect(second!).toBeHidden();
    await app.goBack();
    await expect(second!).toBeFocused();

    await tab(app, "Menu");
    await expect(second!).toBeHidden();
  });
});
