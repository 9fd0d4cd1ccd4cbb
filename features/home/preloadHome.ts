import { i18n, languageReady } from "../../i18n/i18n";
import { connectivity } from "../../platform/connectivity";
import { homeSlugOf, requestEarlyFeed } from "./feed";

let screen: typeof import("./HomeScreen") | undefined;

/** The code itself once it is there. */
export const loadHomeScreen = () => screen ?? import("./HomeScreen").then((loaded) => (screen = loaded));

/** Has the front page's code and stories fetched while another screen is in front. */
export async function preloadHome() {
  Promise.resolve(loadHomeScreen()).catch(() => undefined); // the tab asks again
  await languageReady;
  if (connectivity.isOnline()) requestEarlyFeed(homeSlugOf(i18n.language));
}
