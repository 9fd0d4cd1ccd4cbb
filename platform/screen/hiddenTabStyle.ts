import type { ViewStyle } from "react-native";

/** For the page of an inactive tab. Only browsers need it. */
export const hiddenTabStyle: ViewStyle = {};
