import type { BrowserContext, Page } from "@playwright/test";

import { content } from "../sandbox/content";
import type { Sandbox } from "../sandbox/sandbox";
import { openApp, scroll } from "./phone";
import { guest, readerWho, sessionOf } from "./session";
import { expect, test } from "./test";

const locked = "eleven-minute-bill";
const free = readerWho("free");
const lastWords = "the last of";
const paragraphs = content.stories
  .find(({ id }) => id === locked)!
  .cards!.flatMap((card) => card["story-elements"] ?? [])
  .flatMap(({ type, subtype, text }) => (type === "text" && !subtype && text ? text.split("</p>") : []))
  .filter(Boolean);
const end = (paragraphs.at(-1) ?? lastWords).replace(/<[^>]+>/g, "");

const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).click();

async function openLocked(context: BrowserContext, sandbox: Sandbox) {
  const session = await sessionOf(free, sandbox);
  const reading = { "@active_read": JSON.stringify({ storyId: locked }) };
  return openApp(context, sandbox, { storage: { ...guest, ...session, ...reading } });
}

/** From the story's last open line to the payment. */
async function choosePlan(page: Page, plan = /Monthly/) {
  const card = page.getByRole("button", { name: plan }).filter({ visible: true });
  await expect(async () => {
    await scroll(page, 1500);
    await expect(card).toBeVisible({ timeout: 500 });
  }).toPass();
  await card.click();
}

/** Opens the gateway, and gives its page. */
async function openGateway(page: Page, button = "Subscribe") {
  const opened = page.context().waitForEvent("page");
  await press(page, button);
  const gateway = await opened;
  await gateway.waitForLoadState();
  return gateway;
}

/** Nobody paid twice, for nothing, or another price than the one shown. */
function expectCharges(sandbox: Sandbox, ...prices: string[]) {
  const charges = sandbox.charges().map(({ price, isServed }) => ({ price, isServed }));
  expect(charges).toEqual(prices.map((price) => ({ price, isServed: true })));
}

test("a reader pays for a locked story and reads on, also when the gateway takes the money and says nothing", async ({
  context,
  sandbox,
}) => {
  const page = await openLocked(context, sandbox);
  await choosePlan(page);
  await expect(page.getByText("₹500", { exact: true })).toBeVisible();

  const refusing = await openGateway(page);
  await refusing.getByRole("button", { name: "Have the payment refused" }).click();
  await expect(page.getByText("Your bank said no").first()).toBeVisible();
  const cancelling = await openGateway(page);
  await cancelling.getByRole("button", { name: "Cancel" }).click();
  await expect(page.getByRole("button", { name: "Subscribe" })).toBeEnabled();
  expectCharges(sandbox);

  await page.getByRole("radio", { name: "PayPal, in US dollars" }).click();
  await expect(page.getByText("$6.25")).toBeVisible();
  const silent = await openGateway(page);
  await silent.getByRole("button", { name: "Pay, and hear nothing of it" }).click();
  await silent.getByText("You can close this window").waitFor();
  await silent.close();

  await expect(page.getByRole("heading", { name: "Wohoo! Your subscription is active now" })).toBeVisible();
  await press(page, "Continue");
  await expect(page.getByText(end)).toBeVisible();
  expectCharges(sandbox, "$6.25");
});

test("a reader whose phone ended the app while they paid finds it paid at the next start", async ({
  context,
  sandbox,
}) => {
  const page = await openLocked(context, sandbox);
  await choosePlan(page);
  const gateway = await openGateway(page);
  await page.close();
  await gateway.getByRole("button", { name: "Pay", exact: true }).click();
  await expect.poll(() => sandbox.charges().length).toBe(1);

  const again = await openApp(context, sandbox);
  await expect(again.getByRole("heading", { name: "Wohoo! Your subscription is active now" })).toBeVisible();
  await press(again, "Continue");
  await expect(again.getByText(end)).toBeVisible();
  expectCharges(sandbox, "₹500");
});
