import { Share } from "react-native";

interface SharedText {
  message: string;
  title: string;
  /** Heads the choice of apps on Android. */
  dialogTitle: string;
  /** Of an e-mail. */
  subject: string;
}

export type OpenShareSheet = (text: SharedText) => Promise<void>;

export const openShareSheet: OpenShareSheet = async ({ message, title, dialogTitle, subject }) => {
  await Share.share({ message, title }, { dialogTitle, subject });
};
