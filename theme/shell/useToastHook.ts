import type { ToastMessage } from "../../data/contexts";
import { MoEngage } from "../../data/engagement/MoEngage";
import { toast } from "../../data/state/globalState";

type SetToastMessage = (message: ToastMessage) => void;

const createToastFunctions = (setToastMessage: SetToastMessage) => ({
  successToast: (text: string) => setToastMessage({ toastMessage: text, showToast: true, toastType: "success" }),
  errorToast(text: string) {
    try {
      setToastMessage({ toastMessage: text, showToast: true, toastType: "error" });
    } catch (error) {
      // `JSON.stringify` omits the fields of errors unless they are listed.
      const details = JSON.stringify(error, ["name", "message"]);
      MoEngage.captureEvent(MoEngage.Events.TOAST_ISSUE, { error: details });
    }
  },
  closeToastMessage: () => setToastMessage({ toastMessage: null, showToast: false, toastType: null }),
});
/** Shared by all callers, because a new object on each render would run their effects again. */
const defaultToastFunctions = createToastFunctions(toast.set);

export const useToastHook = ({ setToastMessage }: { setToastMessage?: SetToastMessage } = {}) =>
  setToastMessage ? createToastFunctions(setToastMessage) : defaultToastFunctions;
