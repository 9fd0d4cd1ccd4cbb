import { Alert, Linking } from "react-native";

interface Offer {
  title: string;
  text: string;
  later: string;
  settings: string;
  onLater: () => void;
}

/** Leads to the phone's settings, where alone a reader who refused messages can allow them. */
export const offerNotificationSettings = ({ title, text, later, settings, onLater }: Offer) =>
  Alert.alert(title, text, [
    { text: later, style: "cancel", onPress: onLater },
    { text: settings, onPress: () => void Linking.openSettings() },
  ]);
