import { useEffect } from "react";

import type { MenuGroups } from "../../data/records/site";
import { useOnline } from "../../data/state/useOnline";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { ON_SUCCESS } from "../../data/store";
import { actions } from "../../data/store/actions";
import { withoutNulls } from "../../data/utilities/withoutNulls";

/** Shows the menu that is saved on the device, until the service has responded. */
async function loadStoredMenu() {
  const storedJson = await deviceStorage.getItem("allMenuItems");
  if (!storedJson) return;
  const storedMenu: MenuGroups = withoutNulls(JSON.parse(storedJson));
  actions.GET_KESTO_MENU_GROUPS_API_CUSTOM_TASK(ON_SUCCESS, {
    task: {
      name: "Callback-Handler",
      callback: ({ oldData }) => ({ data: oldData ?? storedMenu, initialState: false }),
    },
  });
}

export function useLoadStoredMenu() {
  const isOnline = useOnline();
  useEffect(() => {
    loadStoredMenu().catch(() => undefined);
  }, [isOnline]);
}
