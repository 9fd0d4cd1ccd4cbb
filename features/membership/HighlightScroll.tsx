import { StyleSheet, View } from "react-native";

import { Strip } from "../../components/Strip";
import { Text } from "../../components/text/Text";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

interface Figure {
  id: number;
  title: string;
  formattedValue: string | number;
}

/** What has come together so far, in figures. */
export function HighlightScroll({ summary }: { summary: readonly Figure[] }) {
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useRhythm();
  return (
    <Strip width={wp(isLandscape ? 20 : 34)}>
      {summary.map(({ id, title, formattedValue }) => (
        <View
          key={id}
          accessible
          style={[
            styles.tile,
            { padding: space.near, borderRadius: corner.card, backgroundColor: colors.ACCENT.accent3 },
          ]}
        >
          <Text set="bold.headline" tone="accent">{`${formattedValue}+`}</Text>
          <Text set="regular.note" style={styles.centred}>
            {title}
          </Text>
        </View>
      ))}
    </Strip>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, alignItems: "center", justifyContent: "center", minHeight: 84 },
  centred: { textAlign: "center" },
});
