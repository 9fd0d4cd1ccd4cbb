import { View } from "react-native";

/** Keeps the place of a bar that some screens leave room for. */
export function BottomNav(_: { navigation?: unknown }) {
  return <View />;
}
