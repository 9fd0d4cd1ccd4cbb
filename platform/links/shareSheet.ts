import { Share } from "react-native";

interface ShareSheetContent {
  message: string;
  title: string;
  /** Title of Android's share sheet. */
  dialogTitle: string;
  /** Subject if the user shares the text by email. */
  subject: string;
}

export type OpenShareSheet = (content: ShareSheetContent) => Promise<void>;

export const openShareSheet: OpenShareSheet = async ({ message, title, dialogTitle, subject }) => {
  await Share.share({ message, title }, { dialogTitle, subject });
};
