import type { Page } from "@playwright/test";

import { openApp, press } from "./phone";
import { guestStorage, logIn, findReader, createSession } from "./session";
import { expect, test } from "./test";

const reader = findReader("free");
const tourSeen = { accessAbleScreen: "seen" };

const tab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
const radio = (page: Page, name: string) => page.getByRole("radio", { name, exact: true });

async function openSettings(page: Page) {
  await tab(page, "Menu");
  await press(page, "Settings");
}

/** How the page's heading is drawn, and on what. */
const getHeadingStyle = (page: Page, heading: string) =>
  page.getByRole("heading", { name: heading, exact: true }).evaluate((element) => {
    const { color, fontFamily, fontSize } = getComputedStyle(element);
    let background = element;
    while (getComputedStyle(background).backgroundColor === "rgba(0, 0, 0, 0)") background = background.parentElement!;
    return {
      color,
      fontFamily,
      fontSize: parseFloat(fontSize),
      background: getComputedStyle(background).backgroundColor,
    };
  });

const dark = "rgb(27, 27, 27)";
const white = "rgb(255, 255, 255)";

test("a reader takes the tour, makes the app their own, and finds it so after a restart", async ({
  context,
  sandbox,
}) => {
  const preferences = async () =>
    (await fetch(`${sandbox.settings.PREFERENCES_BASE_URL}/preferences/${reader.email}`)).json();
  const page = await openApp(context, sandbox, { storage: await createSession(reader, sandbox) });

  await tab(page, "Accessibility");
  for (let slide = 1; slide < 6; slide++) await press(page, "Next");
  await press(page, "Get Started");
  const title = "Color Correction";
  const first = await getHeadingStyle(page, title);

  await page.getByRole("slider", { name: "Font Size" }).press("End");
  await radio(page, "Tritanopia").click();
  await press(page, "Remove Animations: Yes");
  await radio(page, "yes").click();
  await page.getByRole("switch", { name: "set font to Dyslexia Mode" }).click();
  await press(page, "No");
  expect((await getHeadingStyle(page, title)).fontFamily).toBe(first.fontFamily);
  await page.getByRole("switch", { name: "set font to Dyslexia Mode" }).click();
  await press(page, "Yes");
  await expect
    .poll(() => getHeadingStyle(page, title))
    .toMatchObject({ fontFamily: expect.stringContaining("OpenDyslexic") });
  expect((await getHeadingStyle(page, title)).fontSize).toBeGreaterThan(first.fontSize);

  // The tab below has been open all the time, and has the same.
  await page.goBack();
  await expect(radio(page, "Tritanopia")).toBeChecked();
  await openSettings(page);
  await radio(page, "Dark").click();
  await expect.poll(() => getHeadingStyle(page, "Notifications")).toMatchObject({ background: dark });
  await expect.poll(preferences).toEqual({
    email: reader.email,
    productMode: "kesto_en",
    fontSize: "large",
    colorMode: "dark",
    disabilityFilter: "tritanopia",
    dyslexiaMode: "enabled",
    reducedMotion: "enabled",
  });
  await page.goBack();
  await tab(page, "Accessibility");
  await radio(page, "Deuteranopia").click();
  await expect.poll(() => getHeadingStyle(page, title)).toMatchObject({ background: dark });

  await page.reload();
  await openSettings(page);
  await expect(radio(page, "Dark")).toBeChecked();
  await radio(page, "System").click();
  await expect.poll(() => getHeadingStyle(page, "Notifications")).toMatchObject({ background: white });
  await page.emulateMedia({ colorScheme: "dark" });
  await expect.poll(() => getHeadingStyle(page, "Notifications")).toMatchObject({ background: dark });
  await expect(radio(page, "System")).toBeChecked();
});

test("what a guest chose goes with them: Hindi and large text after the login, a logout, and on a second phone", async ({
  context,
  otherPhone,
  sandbox,
}) => {
  const chosen = { APP_LANG: "hi", currentProduct: "kesto_hi", globalFontSize: "1.5", selectedFont: "Large" };
  const settings = async (page: Page) => {
    await openSettings(page);
    return getHeadingStyle(page, "नोटिफिकेशंस");
  };
  const page = await openApp(context, sandbox, { storage: { ...guestStorage, ...tourSeen, ...chosen } });
  const large = await settings(page);
  await page.goBack();
  await press(page, "साइन इन करें/खाता बनाएं");
  await logIn(page, reader);
  await expect(page.getByRole("heading", { name: reader.name })).toBeVisible();
  await expect
    .poll(() => sandbox.requests({ service: "profile", path: "/api/users/", method: "POST" }).map(({ body }) => body))
    .toContainEqual({ language: "hi", font_size: "Large" });

  const second = await openApp(otherPhone, sandbox, {
    storage: { ...tourSeen, ...(await createSession(reader, sandbox)) },
  });
  await expect(second.getByRole("heading", { name: "मुख्य खबरें" })).toBeVisible();
  expect(await settings(second)).toEqual(large);
  await press(second, "सभी देखें पसंदीदा लेखक page");
  await expect(second.getByRole("switch", { name: "Follow हरीश डुमरेवाल" })).toBeVisible();

  await press(page, "खाते का प्रबंधन करें");
  await press(page, "opens up लॉग आउट page");
  await page.getByRole("dialog").getByRole("button", { name: "लॉग आउट करें" }).click();
  await press(page, "Close Authentication Modal");
  expect(await settings(page)).toEqual(large);
});

test("an edition that was chosen offline is there with the next start", async ({ context, sandbox }) => {
  const page = await openApp(context, sandbox, { storage: guestStorage });
  await expect(page.getByRole("heading", { name: "Top Stories" })).toBeVisible();
  sandbox.network({ offline: true });
  await press(page, "Kestoria English");
  await radio(page, "Kestoria Hindi").click();
  await expect(page.getByText("Network Error")).toBeVisible();
  await expect(page.getByRole("tab", { name: "Home" })).toContainText("Home");

  sandbox.network({ offline: false });
  await page.reload();
  await expect(page.getByRole("heading", { name: "मुख्य खबरें" })).toBeVisible();
});
