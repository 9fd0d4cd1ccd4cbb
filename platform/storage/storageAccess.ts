import { Directory } from "expo-file-system";
import { Alert, Linking, PermissionsAndroid, Platform } from "react-native";

interface Answer {
  text: string;
  isCancel?: boolean;
  onPress?: () => void;
}

export interface StorageAccess {
  /** What has to be asked for before a file is kept: newer Androids want a folder, older ones a permission. */
  needs: "folder" | "permission" | null;
  /** Tells whether the reader has picked one. */
  pickFolder(): Promise<boolean>;
  askPermission(): Promise<boolean>;
  openSettings(): void;
  ask(title: string, text: string, answers: readonly Answer[]): void;
}

function needsNow() {
  if (Platform.OS !== "android") return null;
  return Platform.Version >= 30 ? "folder" : "permission";
}

export const storageAccess: StorageAccess = {
  needs: needsNow(),
  pickFolder: () =>
    Directory.pickDirectoryAsync().then(
      () => true,
      () => false,
    ),
  async askPermission() {
    const { PERMISSIONS, RESULTS } = PermissionsAndroid;
    return (await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED;
  },
  openSettings: () => void Linking.openSettings(),
  ask: (title, text, answers) =>
    Alert.alert(
      title,
      text,
      answers.map(({ isCancel, ...answer }) => ({ ...answer, style: isCancel ? "cancel" : "default" })),
    ),
};
