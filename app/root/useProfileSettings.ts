import { useEffect, useEffectEvent } from "react";

import { reportProblem } from "../../data/reportProblem";
import { useReader } from "../../data/session/useReader";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { settleProfile } from "./readerSettings";

/** Language and text size follow the reader's record whenever they change there. */
export function useProfileSettings() {
  const { isSignedIn } = useReader();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { email, language, font_size } = axProfile;
  const settle = useEffectEvent(() => settleProfile(axProfile).catch(reportProblem));

  useEffect(() => {
    if (isSignedIn) void settle();
  }, [isSignedIn, email, language, font_size]);
}
