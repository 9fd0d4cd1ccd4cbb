/** Journeys run through the build that APP_BUILD names, or through the app as it is built from the present sources. */
export default async function globalSetup() {
  const { buildForBrowser } = await import("../scripts/ready.mjs");
  process.env.APP_BUILD ??= buildForBrowser();
}
