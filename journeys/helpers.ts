import type { BrowserContext, Page } from "@playwright/test";

import { sampleMessages } from "../sandbox/content/messages";
import type { Sandbox } from "../sandbox/sandbox";
import { openApp, scroll } from "./phone";
import { guestStorage, findReader, createSession } from "./session";
import { expect } from "./test";

/** Opens the app by a link, on the phone of somebody who is logged in. */
export const openAs = async (
  context: BrowserContext,
  sandbox: Sandbox,
  who: Parameters<typeof findReader>[0],
  link: string,
) =>
  openApp(context, sandbox, { storage: { ...guestStorage, ...(await createSession(findReader(who), sandbox)) }, link });

export const getAppLink = (route: string) => `kestoriaapp://?routeName=${route}`;

/** Presses what opens somebody else's page, and gives that page. */
export async function openPopup(page: Page, button: string) {
  const opened = page.context().waitForEvent("page");
  await page.getByRole("button", { name: button, exact: true }).filter({ visible: true }).click();
  const window = await opened;
  await window.waitForLoadState();
  return window;
}

/** From a locked story's last open line to the payment. */
export async function choosePlan(page: Page, plan = /Monthly/) {
  const card = page.getByRole("button", { name: plan }).filter({ visible: true });
  await expect(async () => {
    await scroll(page, 1500);
    await expect(card).toBeVisible({ timeout: 500 });
  }).toPass();
  await card.click();
}

/** One of the panel's messages. */
export function getSampleMessage(name: string, language = "en") {
  const found = sampleMessages.find((each) => each.name === name && each.language === language);
  if (!found) throw new Error(`No message "${name}"`);
  return found.message;
}

/** Nobody paid twice, for nothing, or another price than the one shown. */
export function expectCharges(sandbox: Sandbox, ...prices: string[]) {
  const charges = sandbox.charges().map(({ price, isFulfilled }) => ({ price, isServed: isFulfilled }));
  expect(charges).toEqual(prices.map((price) => ({ price, isServed: true })));
}
