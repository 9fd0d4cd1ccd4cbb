import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { useRhythm } from "../../theme/useRhythm";

/** One component in all its states, with what to know before using it. */
export function KitSection({ name, note, children }: PropsWithChildren<{ name: string; note?: string }>) {
  const { space } = useRhythm();
  return (
    <View style={{ marginTop: space.part, paddingHorizontal: space.edge, gap: space.apart }}>
      <Title value={name} bigFont />
      {note ? <Note>{note}</Note> : null}
      {children}
    </View>
  );
}

export function Note({ children }: { children: string }) {
  return (
    <Text set="reading.h8" tone="quiet">
      {children}
    </Text>
  );
}
