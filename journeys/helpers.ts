import type { BrowserContext, Page } from "@playwright/test";

import { sampleMessages } from "../sandbox/content/messages";
import type { Sandbox } from "../sandbox/sandbox";
import { openApp, scroll } from "./phone";
import { guestStorage, findTestUser, createSession } from "./session";
import { expect } from "./test";

/** Opens a link in the app, logged in as the test user with this `accountType`. */
export const openAppAs = async (
  context: BrowserContext,
  sandbox: Sandbox,
  accountType: Parameters<typeof findTestUser>[0],
  link: string,
) =>
  openApp(context, sandbox, {
    storage: { ...guestStorage, ...(await createSession(findTestUser(accountType), sandbox)) },
    link,
  });

export const getAppLink = (route: string) => `kestoriaapp://?routeName=${route}`;

/** Presses a button that opens an external page, and returns that page. */
export async function openPopup(page: Page, button: string) {
  const popupEvent = page.context().waitForEvent("page");
  await page.getByRole("button", { name: button, exact: true }).filter({ visible: true }).click();
  const popup = await popupEvent;
  await popup.waitForLoadState();
  return popup;
}

/** Scrolls down a locked story and selects a plan on its paywall. */
export async function choosePlan(page: Page, plan = /Monthly/) {
  const card = page.getByRole("button", { name: plan }).filter({ visible: true });
  await expect(async () => {
    await scroll(page, 1500);
    await expect(card).toBeVisible({ timeout: 500 });
  }).toPass();
  await card.click();
}

/** Returns one of the push notifications that the sandbox can send. */
export function getSampleMessage(name: string, language = "en") {
  const sampleMessage = sampleMessages.find((candidate) => candidate.name === name && candidate.language === language);
  if (!sampleMessage) throw new Error(`No message "${name}"`);
  return sampleMessage.message;
}

/** Checks that users have paid exactly these prices, and have received what they paid for. */
export function expectCharges(sandbox: Sandbox, ...prices: string[]) {
  const charges = sandbox.charges().map(({ price, isFulfilled }) => ({ price, isFulfilled }));
  expect(charges).toEqual(prices.map((price) => ({ price, isFulfilled: true })));
}
