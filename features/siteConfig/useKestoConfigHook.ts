import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, type RefObject } from "react";

import { HINDI_MENU_SLUG, MENU_SLUG } from "../../data/config/content";
import type { MenuGroups, MenuItem } from "../../data/records/site";
import { reportProblem } from "../../data/reportProblem";
import { useOnline } from "../../data/state/useOnline";
import { deviceStorage } from "../../data/storage/deviceStorage";
import { useDashboardHoc, useQuery } from "../../data/store";
import { constantActions } from "../../data/store/actions";
import { lookUp } from "../../data/utilities/lookUp";
import { useTranslation } from "../../i18n/useTranslation";

const noItems: readonly MenuItem[] = [];

const createConfigAction = (isDue: RefObject<boolean>) =>
  constantActions.GET_KESTO_CONFIG_API_CALL({
    callback: {
      updateStateCallback: ({ data }) => ({
        noOfVisibleCards: data?.layout?.["no-of-visible-cards-in-a-blocked-story"],
      }),
      successCallback: () => void (isDue.current = false),
      errorCallback: () => void (isDue.current = true),
    },
  });

const createMenusAction = (isDue: RefObject<boolean>) =>
  constantActions.GET_KESTO_MENU_GROUPS_API_CALL({
    callback: {
      updateStateCallback: ({ data }) => ({ allMenuItems: data ?? [] }),
      successCallback({ data }) {
        isDue.current = false;
        deviceStorage.setItem("allMenuItems", JSON.stringify(data.data ?? {})).catch(reportProblem);
      },
      errorCallback: () => void (isDue.current = true),
    },
  });

/** Returns the website's settings and menus. Fetches them once per screen, and retries after a failure. */
export function useKestoConfigHook() {
  const { reducerName, reducerConstants, dispatch } = useDashboardHoc();
  const { language } = useTranslation();
  const isFocused = useIsFocused();
  const isOnline = useOnline();
  const isDue = useRef(true);
  const kestoConfigs = useQuery(reducerName, { key: "GET_KESTO_CONFIG_API", default: {}, initialLoaderState: true });
  const kestoMenuGroup = useQuery(reducerName, { key: "GET_KESTO_MENU_GROUPS_API", initialLoaderState: true });
  const fields = useQuery(reducerName, { requiredKey: ["noOfVisibleCards", "allMenuItems"] });

  useEffect(() => {
    if (isFocused && isOnline && isDue.current)
      dispatch({ meta: { batch: true }, payload: [createConfigAction(isDue), createMenusAction(isDue)] });
    if (!isFocused && !isOnline) isDue.current = true;
  }, [dispatch, isFocused, isOnline]);

  // A logout clears `allMenuItems`, but not the endpoint's slice.
  const isStored = Object.keys(fields.allMenuItems).length > 0;
  const menus = (isStored ? (fields.allMenuItems as MenuGroups) : kestoMenuGroup.data) ?? {};

  return {
    getKestoConfig: () => dispatch(createConfigAction(isDue)),
    getKestoMenuGroups: () => dispatch(createMenusAction(isDue)),
    kestoConfigs,
    kestoMenuGroup,
    menuItems: lookUp(menus, language === "hi" ? HINDI_MENU_SLUG : MENU_SLUG)?.items ?? noItems,
    noOfVisibleCards: fields.noOfVisibleCards,
    GET_KESTO_MENU_GROUPS_API: reducerConstants.GET_KESTO_MENU_GROUPS_API,
    GET_KESTO_CONFIG_API: reducerConstants.GET_KESTO_CONFIG_API,
  };
}
