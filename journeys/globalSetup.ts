import { chromium } from "@playwright/test";

import { getChromiumOptions } from "./getChromiumOptions";

/** Builds the app from the current sources, unless APP_BUILD is set to the folder of an existing build. */
export default async function globalSetup() {
  // If the browser is missing, stop here with one error instead of failing every test.
  await (await chromium.launch(getChromiumOptions())).close();
  const { buildForBrowser } = await import("../scripts/ready.mjs");
  process.env.APP_BUILD ??= buildForBrowser();
}
