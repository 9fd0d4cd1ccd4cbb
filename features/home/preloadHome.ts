import { i18n, languageReady } from "../../i18n/i18n";
import { connectivity } from "../../platform/connectivity";
import { homeSlugOf, requestEarlyFeed } from "./feed";

export const loadHomeScreen = () => import("./HomeScreen");

/** Has the front page's code and stories fetched while another screen is in front. */
export async function preloadHome() {
  loadHomeScreen().catch(() => undefined); // the tab asks again
  await languageReady;
  if (connectivity.isOnline()) requestEarlyFeed(homeSlugOf(i18n.language));
}
