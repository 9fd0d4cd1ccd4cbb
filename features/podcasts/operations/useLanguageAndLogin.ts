import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";

/**
 * Returns what the podcast responses depend on: the language, and whether they include the user's follows and playback
 * positions.
 */
export function useLanguageAndLogin() {
  const { axProfile, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile", "isAXLoggedIn"] });
  return { lang: axProfile.language || "en", isAXLoggedIn };
}
