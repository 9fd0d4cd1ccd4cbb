/** Uses the build in the folder APP_BUILD, or builds the app from the current sources. */
export default async function globalSetup() {
  const { buildForBrowser } = await import("../scripts/ready.mjs");
  process.env.APP_BUILD ??= buildForBrowser();
}
