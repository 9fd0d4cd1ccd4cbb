import { View } from "react-native";

import { useSpacing } from "../theme/useSpacing";
import { Title } from "./Title";

/** The heading of a list that fills the screen. */
export function PageTitle({ value }: { value: string }) {
  const { space } = useSpacing();
  return (
    <View style={{ paddingHorizontal: space.lg, paddingTop: space.xl, paddingBottom: space.md }}>
      <Title value={value} bigFont />
    </View>
  );
}
