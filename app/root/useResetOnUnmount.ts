import { useEffect } from "react";

import { isReadyRef } from "../../data/rootNavigation";
import { playerResetEvent } from "../../data/session/sessionEvents";
import { resetGlobalState } from "../../data/state/createGlobalState";
import { DASHBOARD_REDUCER, ON_UNMOUNT, useDashboardHoc, useResetState } from "../../data/store";

/**
 * Android can unmount the app and keep the JS process. Resets module-level state, so that the next launch starts clean.
 */
export function useResetOnUnmount() {
  const { actions } = useDashboardHoc();
  const resetState = useResetState(DASHBOARD_REDUCER);
  useEffect(
    () => () => {
      isReadyRef.current = false;
      actions.GET_USER_SUMMARY_POLLING_API_CANCEL(ON_UNMOUNT);
      void playerResetEvent.emit();
      resetState();
      resetGlobalState();
    },
    [actions, resetState],
  );
}
