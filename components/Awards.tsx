import { StyleSheet, View } from "react-native";

import { VALDRA_AWARDS } from "../data/config/awards";
import { useRhythm } from "../theme/useRhythm";
import { useTheme } from "../theme/useTheme";
import { Picture } from "./Picture";
import { Swiper } from "./swiper/Swiper";
import { Text } from "./text/Text";

/** The awards that the outlet's stories have won, on a ground of their own. */
export function Awards({ title }: { title: string }) {
  const { colors, isDark } = useTheme();
  const { space } = useRhythm();
  const { accent2, accent3 } = colors.ACCENT;
  return (
    <View style={{ paddingVertical: space.edge, gap: space.apart, backgroundColor: isDark ? accent3 : accent2 }}>
      <Text
        accessibilityRole="header"
        set="semiBold.headline"
        style={[styles.centred, { paddingHorizontal: space.edge }]}
      >
        {title}
      </Text>
      <Picture source={VALDRA_AWARDS[0]?.icon} style={styles.cover} />
      <Swiper isWide guide="swipe" tone="accent">
        {VALDRA_AWARDS.map(({ title: award, des }) => (
          <View key={award} style={{ paddingHorizontal: space.part, gap: space.near }}>
            <Text set="semiBold.text" style={[styles.centred, styles.title]}>
              {award}
            </Text>
            <Text set="regular.note" tone="quiet" style={styles.centred}>
              {des}
            </Text>
          </View>
        ))}
      </Swiper>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { width: "100%", aspectRatio: 16 / 9 },
  centred: { textAlign: "center" },
  title: { textDecorationLine: "underline" },
});
