import { View } from "react-native";

/** Renders an empty view, because the tab navigator already renders the bottom navigation. */
export function BottomNav(_: { navigation?: unknown }) {
  return <View />;
}
