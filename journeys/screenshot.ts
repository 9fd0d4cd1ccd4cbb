import { parseArgs } from "node:util";

import { chromium } from "@playwright/test";

import { SPLASH_WAIT_MS } from "../data/config/limits";
import { sampleMessages } from "../sandbox/content/messages";
import { startSandbox } from "../sandbox/sandbox";
import { startMetro } from "../scripts/metro.mjs";
import { buildForBrowser } from "../scripts/ready.mjs";
import { chromiumOptions } from "./chromiumOptions";
import { openApp, phone } from "./phone";

const usage = `Takes a picture of the app, or of a screen in it:
  npx tsx journeys/screenshot.ts out.png [options]

  --storage key=value   what the phone remembers (again for more)
  --link address        the link that opens the app
  --situation name      one of the panel's situations
  --press label         presses the control or text of that name (again for more, in this order)
  --message name        one of the panel's messages arrives; those in Hindi as "name (hi)"
  --scroll y            scrolls the screen's list that far down
  --dark                the phone is in dark mode
  --width n --height n  another size of phone
  --wait ms             before the picture (700)
  --dev                 from the development server, without a build
  --panel               the whole page with the panel
`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    storage: { type: "string", multiple: true, default: [] },
    press: { type: "string", multiple: true, default: [] },
    link: { type: "string" },
    message: { type: "string" },
    situation: { type: "string", default: "Guest" },
    scroll: { type: "string", default: "0" },
    dark: { type: "boolean", default: false },
    width: { type: "string", default: String(phone.viewport.width) },
    height: { type: "string", default: String(phone.viewport.height) },
    wait: { type: "string", default: "700" },
    dev: { type: "boolean", default: false },
    panel: { type: "boolean", default: false },
  },
});

async function takeScreenshot(out: string) {
  const sandbox = await startSandbox({ port: 0, app: values.dev ? await startMetro() : buildForBrowser() });
  const browser = await chromium.launch(chromiumOptions());
  const size = { width: Number(values.width), height: Number(values.height) };
  const colorScheme = values.dark ? "dark" : "light";
  const context = await browser.newContext(
    values.panel ? { viewport: { width: 1280, height: 940 }, colorScheme } : { ...phone, viewport: size, colorScheme },
  );
  context.on("page", (page) => {
    page.on("pageerror", (error) => console.error(`The page failed: ${error.message}`));
    page.on("console", (message) => {
      if (message.type() === "error") console.error(`The page says: ${message.text()}`);
    });
  });

  const given = values.storage.map((entry) => [
    entry.slice(0, entry.indexOf("=")),
    entry.slice(entry.indexOf("=") + 1),
  ]);
  const start = sandbox.enter(values.situation);
  const storage = { ...start.storage, ...Object.fromEntries(given) };
  const page = await openApp(context, sandbox, { storage, link: values.link ?? start.link });
  if (values.panel) await page.goto(sandbox.url);
  await page.waitForTimeout(SPLASH_WAIT_MS + 800);
  await page.waitForLoadState("networkidle");
  for (const name of values.press) {
    const control = page
      .getByRole("button", { name })
      .or(page.getByRole("link", { name }))
      .or(page.getByRole("tab", { name }));
    await control.or(page.getByLabel(name)).or(page.getByText(name)).locator("visible=true").first().click();
    await page.waitForTimeout(400);
  }
  await page.evaluate((y) => {
    const lists = [...document.querySelectorAll("*")].filter(
      (each) => each.checkVisibility() && getComputedStyle(each).overflowY === "auto",
    );
    const list = lists.sort(
      (one, other) => other.scrollHeight - other.clientHeight - one.scrollHeight + one.clientHeight,
    )[0];
    if (list && y) list.scrollTop = y;
  }, Number(values.scroll));
  const sample = sampleMessages.find(
    ({ name, language }) => values.message === (language === "hi" ? `${name} (hi)` : name),
  );
  if (sample) sandbox.deliver(sample.message);
  await page.waitForTimeout(Number(values.wait));
  await page.screenshot({ path: out });
  await browser.close();
  await sandbox.close();
}

const [out] = positionals;
// A development server that it has started ends with it.
if (out) void takeScreenshot(out).then(() => process.exit());
else console.log(usage);
