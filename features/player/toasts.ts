import { toast } from "../../data/state/shared";

// What happens to the sound is told wherever the reader is, also by code outside components.
export const errorToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "error" });
export const successToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "success" });
