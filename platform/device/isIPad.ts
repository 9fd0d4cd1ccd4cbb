import { Platform } from "react-native";

/** False on Android tablets, which the app treats like phones. */
export const isIPad = Platform.OS === "ios" && Platform.isPad;
