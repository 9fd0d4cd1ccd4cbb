import { useEffect, useEffectEvent } from "react";

import { reportProblem } from "../../data/reportProblem";
import { useUserStatus } from "../../data/session/useUserStatus";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { syncProfileSettings } from "./userSettings";

/** Language and text size follow the reader's record whenever they change there. */
export function useSyncProfileSettings() {
  const { isSignedIn } = useUserStatus();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { email, language, font_size } = axProfile;
  const syncSettings = useEffectEvent(() => syncProfileSettings(axProfile).catch(reportProblem));

  useEffect(() => {
    if (isSignedIn) void syncSettings();
  }, [isSignedIn, email, language, font_size]);
}
