import { Share } from "react-native";

interface SharedText {
  message: string;
  title: string;
  /** Title of Android's share sheet. */
  dialogTitle: string;
  /** Subject if the user shares the text by email. */
  subject: string;
}

export type OpenShareSheet = (text: SharedText) => Promise<void>;

export const openShareSheet: OpenShareSheet = async ({ message, title, dialogTitle, subject }) => {
  await Share.share({ message, title }, { dialogTitle, subject });
};
