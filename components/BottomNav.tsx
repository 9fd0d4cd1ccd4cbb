import { View } from "react-native";

/** Empty placeholder: the tab navigator renders the bottom navigation. */
export function BottomNav(_: { navigation?: unknown }) {
  return <View />;
}
