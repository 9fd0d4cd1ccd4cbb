import { View } from "react-native";

import { useSpacing } from "../theme/useSpacing";
import { Title } from "./Title";

/** Heading of a full-screen list. */
export function PageTitle({ value }: { value: string }) {
  const { space } = useSpacing();
  return (
    <View style={{ paddingHorizontal: space.lg, paddingTop: space.xl, paddingBottom: space.md }}>
      <Title value={value} bigFont />
    </View>
  );
}
