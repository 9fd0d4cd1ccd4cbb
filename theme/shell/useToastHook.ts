import { useContext } from "react";

import { MoEngage } from "../../data/engagement/MoEngage";
import { ShellThemeContext, type ShellTheme } from "../ShellTheme";

/** The one toast of the app. A caller outside the root's provider hands in its setter. */
export function useToastHook(given: Partial<Pick<ShellTheme, "setToastMessage">> = {}) {
  const shell = useContext(ShellThemeContext);
  const { setToastMessage = shell.setToastMessage } = given;

  return {
    isOffline: shell.isOffline,
    successToast: (text: string) => setToastMessage({ toastMessage: text, showToast: true, toastType: "success" }),
    errorToast(text: string) {
      try {
        setToastMessage({ toastMessage: text, showToast: true, toastType: "error" });
      } catch (error) {
        const told = JSON.stringify(error, ["name", "message"]); // an error shows neither by itself
        MoEngage.captureEvent(MoEngage.Events.TOAST_ISSUE, { error: told });
      }
    },
    closeToastMessage: () => setToastMessage({ toastMessage: null, showToast: false, toastType: null }),
  };
}
