import { chromium } from "@playwright/test";

import { chromiumOptions } from "./chromiumOptions";

/** Uses the build in the folder APP_BUILD, or builds the app from the current sources. */
export default async function globalSetup() {
  // If Chrome is missing, Playwright says how to install it: here once, and not for each test.
  await (await chromium.launch(chromiumOptions())).close();
  const { buildForBrowser } = await import("../scripts/ready.mjs");
  process.env.APP_BUILD ??= buildForBrowser();
}
