import { Alert } from "react-native";

export interface AlertButton {
  text: string;
  onPress: () => void;
}

/** With a button of its own, the alert goes by that alone. */
export const showAlert = (title: string, text?: string, button?: AlertButton) =>
  button ? Alert.alert(title, text, [button], { cancelable: false }) : Alert.alert(title, text);
