import { View } from "react-native";

/** Renders nothing, because the tab navigator already renders the bottom navigation bar. */
export function BottomNav(_: { navigation?: unknown }) {
  return <View />;
}
