import { Alert, Linking } from "react-native";

interface PromptOptions {
  title: string;
  message: string;
  laterLabel: string;
  settingsLabel: string;
  onLater: () => void;
}

/** Offers to open the phone's settings: only there can users allow notifications after they have denied them. */
export const offerNotificationSettings = ({ title, message, laterLabel, settingsLabel, onLater }: PromptOptions) =>
  Alert.alert(title, message, [
    { text: laterLabel, style: "cancel", onPress: onLater },
    { text: settingsLabel, onPress: () => void Linking.openSettings() },
  ]);
