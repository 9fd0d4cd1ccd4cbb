import type { ViewStyle } from "react-native";

/** Style for the content of inactive tabs. Only browsers need it. */
export const hiddenTabStyle: ViewStyle = {};
