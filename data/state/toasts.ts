import { toast } from "./globalState";

export const errorToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "error" });
export const successToast = (text: string) => toast.set({ toastMessage: text, showToast: true, toastType: "success" });
