import { chromium as playwright } from "@playwright/test";
import { startSandbox } from "../../sandbox/sandbox";
import { buildForBrowser } from "../ready.mjs";
import { chromium } from "../../journeys/chromium";
import { open, lostFrames } from "./measure";
(async () => {
  const sandbox = await startSandbox({ port: 0, app: buildForBrowser() });
  const browser = await playwright.launch(chromium());
  for (const s of [1,4,1,4]) {
    const o = await open(browser, sandbox, s);
    console.log(s, await lostFrames(o));
    await o.page.context().close();
  }
  await browser.close(); await sandbox.close();
})();
