import { Platform } from "react-native";

/** False on Android tablets, which the app treats like phones. */
export const isTablet = Platform.OS === "ios" && Platform.isPad;
