import type { Page } from "@playwright/test";

import { findAccessibilityIssues } from "./findAccessibilityIssues";
import { press } from "./phone";
import { guestStorage } from "./session";
import { expect, test } from "./test";

const openTab = (page: Page, name: string) => page.getByRole("tab", { name }).click();

/** Steps of a tour through the app. Each step opens a screen with the given heading. */
const steps: readonly [heading: string, takeStep: (page: Page) => Promise<void>][] = [
  ["Login or create a new account", (page) => press(page, "Skip")],
  ["Create a new account", (page) => press(page, "Create New Account")],
  [
    "Top Stories",
    async (page) => {
      await press(page, "Close Authentication Modal");
      await press(page, "Close Authentication Modal");
    },
  ],
  ["LATEST EPISODES", (page) => openTab(page, "Podcast")],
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
      await openTab(page, "Accessibility");
      await expect(page.getByText("Screen reader compatibility")).toBeVisible();
      expect(await findAccessibilityIssues(page)).toEqual([]);
      await press(page, "Skip");
    },
  ],
  [
    "Welcome",
    async (page) => {
      await page.goBack();
      await openTab(page, "Menu");
    },
  ],
  [
    "मुख्य खबरें",
    async (page) => {
      await press(page, "Kestoria English");
      expect(await findAccessibilityIssues(page)).toEqual([]);
      await page.getByRole("radio", { name: "Kestoria Hindi" }).click();
      await openTab(page, "Home");
    },
  ],
  ["जहाँ स्कूल की घंटी नहीं", (page) => page.getByRole("button", { name: "टैंकर का हॉर्न बजता है" }).first().click()],
];

test("the main screens have no accessibility issues in either language", async ({ app }) => {
  await app.getByRole("button", { name: "Skip" }).waitFor();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  for (const [heading, takeStep] of steps)
    await test.step(heading, async () => {
      await takeStep(app);
      await expect(app.getByRole("heading", { name: heading }).filter({ visible: true }).first()).toBeVisible();
      await expect.poll(() => findAccessibilityIssues(app)).toEqual([]);
    });
  await expect(app.locator("html")).toHaveAttribute("lang", "hi");
});

test.describe("with a keyboard", () => {
  test.use({ appOptions: { storage: guestStorage } });

  test("the user moves along a row, opens a story, and has the focus back on its card afterwards", async ({ app }) => {
    const [firstCard, secondCard] = ["Ten drivers, one group chat", "The case has outlived two judges"].map((name) =>
      app.getByRole("button", { name }),
    );
    await firstCard!.focus();
    await app.keyboard.press("Tab");
    await expect(secondCard!).toBeFocused();
    await expect(secondCard!).toBeInViewport({ ratio: 1 });
    await app.keyboard.press("Enter");
    await expect(secondCard!).toBeHidden();
    await app.goBack();
    await expect(secondCard!).toBeFocused();

    await openTab(app, "Menu");
    await expect(secondCard!).toBeHidden();
  });
});
