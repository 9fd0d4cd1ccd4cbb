import { test as base, type BrowserContext, type Page } from "@playwright/test";

import { startSandbox, type Sandbox } from "../sandbox/sandbox";
import { openApp, phone, type AppLaunchOptions } from "./phone";

interface Fixtures {
  /** How the app is opened; set it with `test.use({ opening: { … } })`. */
  opening: AppLaunchOptions;
  /** One of the situations of the panel, entered before the app opens. */
  situation: string;
  /** The stand-in services of this test alone, and the control of what they do. */
  sandbox: Sandbox;
  /** A phone with the app open. */
  app: Page;
  /** The phone of somebody else, or the reader's second one. */
  otherPhone: BrowserContext;
}

export const test = base.extend<Fixtures>({
  ...phone,
  opening: [{}, { option: true }],
  situation: ["Guest", { option: true }],

  // eslint-disable-next-line no-empty-pattern -- the runner reads from the pattern what a fixture needs
  sandbox: async ({}, provide) => {
    const sandbox = await startSandbox({ port: 0, app: process.env.APP_BUILD ?? "" });
    await provide(sandbox);
    await sandbox.close();
  },

  app: async ({ context, sandbox, opening, situation }, provide) => {
    const start = sandbox.enter(situation);
    const storage = { ...start.storage, ...opening.storage };
    await provide(await openApp(context, sandbox, { ...start, ...opening, storage }));
  },

  otherPhone: async ({ browser }, provide) => {
    const context = await browser.newContext(phone);
    await provide(context);
    await context.close();
  },
});

export { expect } from "@playwright/test";
