import type { ToastMessage } from "../../data/contexts";
import { MoEngage } from "../../data/engagement/MoEngage";
import { toast } from "../../data/state/globalState";

type SetToastMessage = (message: ToastMessage) => void;

const createToasts = (setToastMessage: SetToastMessage) => ({
  successToast: (text: string) => setToastMessage({ toastMessage: text, showToast: true, toastType: "success" }),
  errorToast(text: string) {
    try {
      setToastMessage({ toastMessage: text, showToast: true, toastType: "error" });
    } catch (error) {
      const details = JSON.stringify(error, ["name", "message"]); // an error shows neither by itself
      MoEngage.captureEvent(MoEngage.Events.TOAST_ISSUE, { error: details });
    }
  },
  closeToastMessage: () => setToastMessage({ toastMessage: null, showToast: false, toastType: null }),
});
/** Always the same, so that it makes nobody draw anything again. */
const shared = createToasts(toast.set);

/** The one toast of the app. */
export const useToastHook = ({ setToastMessage }: { setToastMessage?: SetToastMessage } = {}) =>
  setToastMessage ? createToasts(setToastMessage) : shared;
