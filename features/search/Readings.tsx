import { StyleSheet, View } from "react-native";

import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

interface ReadingsProps {
  /** Without it a single reading, which is searched for already, needs no row. */
  title?: string;
  readings: readonly string[];
  onPress: (reading: string) => void;
}

/** What may have been said. */
export function Readings({ title, readings, onPress }: ReadingsProps) {
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  if (readings.length < (title ? 1 : 2)) return null;
  return (
    <View
      style={[
        styles.row,
        { gap: space.near, paddingHorizontal: space.edge, paddingBottom: space.apart, backgroundColor: colors.white },
      ]}
    >
      {title ? <Text set="regular.note">{title}</Text> : null}
      {readings.map((reading, index) => (
        <Press
          key={index}
          accessibilityLabel={reading}
          onPress={() => onPress(reading)}
          style={[
            styles.pill,
            { minHeight: touch, paddingHorizontal: space.apart },
            { borderRadius: corner.sheet, backgroundColor: colors.NEUTRAL.neutral3 },
          ]}
        >
          <Text set="regular.note">{reading}</Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  pill: { justifyContent: "center" },
});
