import { View } from "react-native";

/** Empty placeholder for a bottom navigation bar. The tab navigator already renders the actual bar. */
export function BottomNav(_: { navigation?: unknown }) {
  return <View />;
}
