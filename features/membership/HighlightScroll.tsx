import { StyleSheet, View } from "react-native";

import { HorizontalScroll } from "../../components/HorizontalScroll";
import { Text } from "../../components/text/Text";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

interface KeyFigure {
  id: number;
  title: string;
  formattedValue: string | number;
}

/** Shows highlights of the membership programme: a horizontal row of tiles, with a key figure on each. */
export function HighlightScroll({ summary }: { summary: readonly KeyFigure[] }) {
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  return (
    <HorizontalScroll itemWidth={wp(isLandscape ? 20 : 34)}>
      {summary.map(({ id, title, formattedValue }) => (
        <View
          key={id}
          accessible
          style={[
            styles.tile,
            { padding: space.sm, borderRadius: corner.card, backgroundColor: colors.ACCENT.accent3 },
          ]}
        >
          <Text variant="bold.headline" tone="accent">{`${formattedValue}+`}</Text>
          <Text variant="regular.note" style={styles.centred}>
            {title}
          </Text>
        </View>
      ))}
    </HorizontalScroll>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, alignItems: "center", justifyContent: "center", minHeight: 84 },
  centred: { textAlign: "center" },
});
