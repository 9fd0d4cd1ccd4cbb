import { createContext } from "react";

export interface ToastMessage {
  toastMessage?: string | null;
  showToast?: boolean;
  toastType?: "success" | "error" | null;
}

/** What the root tells every screen beside the colours. */
export interface ShellTheme {
  theme: string;
  setDefaultTheme(name: string, dontStore?: boolean): void;
  /** Null until the first report. */
  isOffline: boolean | null;
  isLoggedIn: boolean;
  isAXLoggedIn: boolean;
  setToastMessage(message: ToastMessage): void;
  language: string;
}

const nothing = () => undefined;

export const ShellThemeContext = createContext<ShellTheme>({
  theme: "DARK",
  setDefaultTheme: nothing,
  isOffline: null,
  isLoggedIn: false,
  isAXLoggedIn: false,
  setToastMessage: nothing,
  language: "en",
});
