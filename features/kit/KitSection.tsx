import type { PropsWithChildren } from "react";
import { View } from "react-native";

import { Title } from "../../components/Title";
import { Text } from "../../components/text/Text";
import { useSpacing } from "../../theme/useSpacing";

export function KitSection({ name, note, children }: PropsWithChildren<{ name: string; note?: string }>) {
  const { space } = useSpacing();
  return (
    <View style={{ marginTop: space.xl, paddingHorizontal: space.lg, gap: space.md }}>
      <Title value={name} bigFont />
      {note ? <Note>{note}</Note> : null}
      {children}
    </View>
  );
}

export function Note({ children }: { children: string }) {
  return (
    <Text variant="reading.h8" tone="quiet">
      {children}
    </Text>
  );
}
