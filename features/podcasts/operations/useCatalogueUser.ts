import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";

/** For whom the catalogue answers: in which language, and with whose follows and positions. */
export function useCatalogueUser() {
  const { axProfile, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile", "isAXLoggedIn"] });
  return { lang: axProfile.language || "en", isAXLoggedIn };
}
