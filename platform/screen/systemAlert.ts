import { Alert } from "react-native";

export const systemAlert = (title: string, text?: string) => Alert.alert(title, text);
