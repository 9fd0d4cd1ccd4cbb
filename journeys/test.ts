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

/**
 * Each fixture passes its value to `runTest`, which runs the test. Playwright's documentation names this callback
 * `use`, but ESLint takes that name for a React hook.
 */
export const test = base.extend<Fixtures>({
  ...phone,
  appOptions: [{}, { option: true }],
  scenario: ["Guest", { option: true }],

  // eslint-disable-next-line no-empty-pattern -- Playwright requires an object pattern
  sandbox: async ({}, runTest) => {
    const sandbox = await startSandbox({ port: 0, appLocation: process.env.APP_BUILD ?? "" });
    await runTest(sandbox);
    await sandbox.close();
  },

  app: async ({ context, sandbox, appOptions, scenario }, runTest) => {
    const initialState = sandbox.enter(scenario);
    const storage = { ...initialState.storage, ...appOptions.storage };
    await runTest(await openApp(context, sandbox, { ...initialState, ...appOptions, storage }));
  },

  otherPhone: async ({ browser }, runTest) => {
    const context = await browser.newContext(phone);
    await runTest(context);
    await context.close();
  },
});

export { expect } from "@playwright/test";
