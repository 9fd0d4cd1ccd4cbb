import type { Page } from "@playwright/test";

import { openApp } from "./phone";
import { readerWho, sessionOf } from "./session";
import { expect, test } from "./test";

const reader = readerWho("free");

const openSettings = (page: Page) => page.getByRole("tab", { name: "Accessibility" }).click();

const choice = (page: Page, setting: string, name: string) =>
  page.getByRole("radiogroup", { name: setting }).getByRole("radio", { name, exact: true });

/** How the page's heading is drawn, and on what. */
const look = (page: Page, heading: string) =>
  page.getByRole("heading", { name: heading, exact: true }).evaluate((element) => {
    const { color, fontFamily, fontSize } = getComputedStyle(element);
    let ground = element;
    while (getComputedStyle(ground).backgroundColor === "rgba(0, 0, 0, 0)") ground = ground.parentElement!;
    return { color, fontFamily, fontSize, ground: getComputedStyle(ground).backgroundColor };
  });

const dark = "rgb(27, 27, 27)";
const white = "rgb(255, 255, 255)";

test("a reader makes the app their own, and finds it so after a restart, in both languages", async ({
  context,
  sandbox,
}) => {
  const preferences = async () =>
    (await fetch(`${sandbox.settings.PREFERENCES_BASE_URL}/preferences/${reader.email}`)).json();
  const profileWrites = () => sandbox.requests({ service: "profile", path: "/api/users/" });
  const page = await openApp(context, sandbox, { storage: await sessionOf(reader, sandbox) });

  await openSettings(page);
  const first = await look(page, "Appearance");
  await choice(page, "Text Size", "Large").click();
  await expect.poll(() => profileWrites().at(-1)).toMatchObject({ body: { font_size: "Large" }, status: 200 });
  await choice(page, "Color Mode", "Dark").click();
  await choice(page, "Color Correction", "Tritanopia").click();
  await choice(page, "Dyslexia Mode", "On").click();
  await choice(page, "Motion Settings", "Off").click();
  await expect.poll(preferences).toEqual({
    email: reader.email,
    productMode: "kesto_en",
    fontSize: "large",
    colorMode: "dark",
    disabilityFilter: "tritanopia",
    dyslexiaMode: "enabled",
    reducedMotion: "enabled",
  });
  const chosen = await look(page, "Appearance");
  expect(chosen).toMatchObject({ ground: dark, fontFamily: expect.stringContaining("OpenDyslexic") });
  expect(parseFloat(chosen.fontSize)).toBeGreaterThan(parseFloat(first.fontSize));

  await page.reload();
  await openSettings(page);
  await expect(choice(page, "Color Correction", "Tritanopia")).toBeChecked();
  await expect(choice(page, "Motion Settings", "Off")).toBeChecked();
  await expect.poll(() => look(page, "Appearance")).toEqual(chosen);

  await choice(page, "Product Mode", "हिंदी").click();
  await expect(page.getByRole("heading", { name: "रूप-रंग", exact: true })).toBeVisible();
  await expect.poll(() => profileWrites().at(-1)).toMatchObject({ body: { language: "hi" }, status: 200 });
  await choice(page, "कलर मोड", "सिस्टम").click();
  await expect.poll(() => look(page, "रूप-रंग")).toMatchObject({ ground: white });
  await expect.poll(preferences).toMatchObject({ productMode: "kesto_hi", colorMode: "system" });

  await page.reload();
  await openSettings(page);
  await expect(choice(page, "कलर मोड", "सिस्टम")).toBeChecked();
  await expect.poll(() => look(page, "रूप-रंग")).toMatchObject({ ground: white });
  await page.emulateMedia({ colorScheme: "dark" });
  await expect.poll(() => look(page, "रूप-रंग")).toMatchObject({ ground: dark });

  await expect
    .poll(() =>
      sandbox
        .events()
        .map(({ name }) => name)
        .filter((name) => name.startsWith("app_")),
    )
    .toEqual([
      "app_font_size_change",
      "app_color_mode_change",
      "app_accessibility_color_mode_change",
      "app_dyslexia_mode_change",
      "app_motion_setting_change",
      "app_product_mode_change",
      "app_color_mode_change",
    ]);
});
