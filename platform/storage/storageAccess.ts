import { Directory } from "expo-file-system";
import { Alert, Linking, PermissionsAndroid, Platform } from "react-native";

interface PromptButton {
  text: string;
  isCancel?: boolean;
  onPress?: () => void;
}

export interface StorageAccess {
  /** What has to be asked for before a file is kept: newer Androids want a folder, older ones a permission. */
  requiredAccess: "folder" | "permission" | null;
  /** Tells whether the reader has picked one. */
  pickFolder(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  openSettings(): void;
  showPrompt(title: string, text: string, buttons: readonly PromptButton[]): void;
}

function getRequiredAccess() {
  if (Platform.OS !== "android") return null;
  return Platform.Version >= 30 ? "folder" : "permission";
}

export const storageAccess: StorageAccess = {
  requiredAccess: getRequiredAccess(),
  pickFolder: () =>
    Directory.pickDirectoryAsync().then(
      () => true,
      () => false,
    ),
  async requestPermission() {
    const { PERMISSIONS, RESULTS } = PermissionsAndroid;
    return (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED;
  },
  openSettings: () => void Linking.openSettings(),
  showPrompt: (title, text, buttons) =>
    Alert.alert(
      title,
      text,
      buttons.map(({ isCancel, ...button }) => ({ ...button, style: isCancel ? "cancel" : "default" })),
    ),
};
