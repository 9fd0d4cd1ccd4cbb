import { useEffect } from "react";

import { isReadyRef } from "../../data/navigationHandle";
import { playerReset } from "../../data/session/moments";
import { resetSharedValues } from "../../data/state/sharedValue";
import { DASHBOARD_REDUCER, ON_UNMOUNT, useDashboardHoc, useResetState } from "../../data/store";

/** Android may close the app's screens and keep its process: the next start begins anew. */
export function useShutdown() {
  const { actions } = useDashboardHoc();
  const resetState = useResetState(DASHBOARD_REDUCER);
  useEffect(
    () => () => {
      isReadyRef.current = false;
      actions.GET_USER_SUMMARY_POLLING_API_CANCEL(ON_UNMOUNT);
      void playerReset.reach();
      resetState();
      resetSharedValues();
    },
    [actions, resetState],
  );
}
