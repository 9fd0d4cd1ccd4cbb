import type { ViewStyle } from "react-native";

/** For the page of a tab that is not open. Phones take such pages away by themselves. */
export const hiddenTabStyle: ViewStyle = {};
