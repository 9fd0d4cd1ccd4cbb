import { useEffect, useEffectEvent } from "react";

import { reportProblem } from "../../data/reportProblem";
import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { syncProfileSettings } from "./userSettings";

/** Applies language and text size when they change in the user's profile. */
export function useSyncProfileSettings() {
  const { isSignedIn } = useUserStatus();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { email, language, font_size } = axProfile;
  const syncSettings = useEffectEvent(() => syncProfileSettings(axProfile).catch(reportProblem));

  useEffect(() => {
    if (isSignedIn) void syncSettings();
  }, [isSignedIn, email, language, font_size]);
}
