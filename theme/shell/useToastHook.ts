import type { ToastMessage } from "../../data/contexts";
import { MoEngage } from "../../data/engagement/MoEngage";
import { toast } from "../../data/state/shared";

/** The one toast of the app. */
export function useToastHook({ setToastMessage = toast.set }: { setToastMessage?(message: ToastMessage): void } = {}) {
  return {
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
