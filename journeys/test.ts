import { test as base, type BrowserContext, type Page } from "@playwright/test";

import { startSandbox, type Sandbox } from "../sandbox/sandbox";
import { openApp, phone, type AppLaunchOptions } from "./phone";

interface Fixtures {
  /** Options of `openApp`. Set them with `test.use({ appOptions: { … } })`. */
  appOptions: AppLaunchOptions;
  /** Name of one of the sandbox's `scenarios`, such as "Subscriber". Prepared before the launch. */
  scenario: string;
  /** A sandbox for this test alone. */
  sandbox: Sandbox;
  /** A page in which the app is running. */
  app: Page;
  /** A second phone, for the same user or another one. */
  otherPhone: BrowserContext;
}

export const test = base.extend<Fixtures>({
  ...phone,
  appOptions: [{}, { option: true }],
  scenario: ["Guest", { option: true }],

  // eslint-disable-next-line no-empty-pattern -- Playwright requires an object pattern
  sandbox: async ({}, provide) => {
    const sandbox = await startSandbox({ port: 0, appLocation: process.env.APP_BUILD ?? "" });
    await provide(sandbox);
    await sandbox.close();
  },

  app: async ({ context, sandbox, appOptions, scenario }, provide) => {
    const initialState = sandbox.enter(scenario);
    const storage = { ...initialState.storage, ...appOptions.storage };
    await provide(await openApp(context, sandbox, { ...initialState, ...appOptions, storage }));
  },

  otherPhone: async ({ browser }, provide) => {
    const context = await browser.newContext(phone);
    await provide(context);
    await context.close();
  },
});

export { expect } from "@playwright/test";
