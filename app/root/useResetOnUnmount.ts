import { useEffect } from "react";

import { isReadyRef } from "../../data/rootNavigation";
import { playerResetEvent } from "../../data/session/sessionEvents";
import { resetGlobalState } from "../../data/state/createGlobalState";
import { DASHBOARD_REDUCER, ON_UNMOUNT, useDashboardHoc, useResetState } from "../../data/store";

/** Android may close the app's screens and keep its process: the next start begins anew. */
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
