import { Platform } from "react-native";

export const isTablet = Platform.OS === "ios" && Platform.isPad;
