import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";

/**
 * Returns the language and login state. Podcast responses depend on both: for logged-in users, they include followed
 * shows and playback positions.
 */
export function useLanguageAndLogin() {
  const { axProfile, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile", "isAXLoggedIn"] });
  return { lang: axProfile.language || "en", isAXLoggedIn };
}
