import { Platform } from "react-native";

/** True on an iPad. Android tablets count as phones. */
export const isTablet = Platform.OS === "ios" && Platform.isPad;
