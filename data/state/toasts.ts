import { toast } from "./globalState";

// What happens away from a screen is told wherever the reader is, also by code outside components.
export const errorToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "error" });
export const successToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "success" });
