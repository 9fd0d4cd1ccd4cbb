import { chromium } from "@playwright/test";

import { chromiumOptions } from "./chromiumOptions";

/** Builds the app from the current sources, unless the variable APP_BUILD contains the folder of a build. */
export default async function globalSetup() {
  // If Chrome is missing, this throws an error that says how to install it. Otherwise, each test would fail with it.
  await (await chromium.launch(chromiumOptions())).close();
  const { buildForBrowser } = await import("../scripts/ready.mjs");
  process.env.APP_BUILD ??= buildForBrowser();
}
