import { toast } from "./globalState";

/** Shows an error message in a toast. */
export const errorToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "error" });
/** Shows a success message in a toast. */
export const successToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "success" });
