import { Alert } from "react-native";

export interface AlertButton {
  text: string;
  onPress: () => void;
}

/** An alert with a `button` can only be closed with that button. */
export const showAlert = (title: string, text?: string, button?: AlertButton) =>
  button ? Alert.alert(title, text, [button], { cancelable: false }) : Alert.alert(title, text);
