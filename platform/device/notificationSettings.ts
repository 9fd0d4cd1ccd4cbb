import { Alert, Linking } from "react-native";

interface PromptOptions {
  title: string;
  text: string;
  later: string;
  settings: string;
  onLater: () => void;
}

/** Offers to open the phone's settings: only there can users allow notifications after they have denied them. */
export const offerNotificationSettings = ({ title, text, later, settings, onLater }: PromptOptions) =>
  Alert.alert(title, text, [
    { text: later, style: "cancel", onPress: onLater },
    { text: settings, onPress: () => void Linking.openSettings() },
  ]);
