import { View } from "react-native";

import { useRhythm } from "../theme/useRhythm";
import { Title } from "./Title";

/** The heading of a list that fills the screen. */
export function PageTitle({ value }: { value: string }) {
  const { space } = useRhythm();
  return (
    <View style={{ paddingHorizontal: space.edge, paddingTop: space.part, paddingBottom: space.apart }}>
      <Title value={value} bigFont />
    </View>
  );
}
