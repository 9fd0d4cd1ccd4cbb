import { StyleSheet, View } from "react-native";

import { VALDRA_AWARDS } from "../data/config/awards";
import { useSpacing } from "../theme/useSpacing";
import { useTheme } from "../theme/useTheme";
import { AppImage } from "./AppImage";
import { Swiper } from "./swiper/Swiper";
import { Text } from "./text/Text";

/** Swipeable list of the journalism awards that Kestoria has won. */
export function Awards({ title }: { title: string }) {
  const { colors, isDark } = useTheme();
  const { space } = useSpacing();
  const { accent2, accent3 } = colors.ACCENT;
  return (
    <View style={{ paddingVertical: space.lg, gap: space.md, backgroundColor: isDark ? accent3 : accent2 }}>
      <Text
        accessibilityRole="header"
        variant="semiBold.headline"
        style={[styles.centred, { paddingHorizontal: space.lg }]}
      >
        {title}
      </Text>
      <AppImage source={VALDRA_AWARDS[0]?.icon} style={styles.cover} />
      <Swiper isFullWidth indicator="swipe" tone="accent">
        {VALDRA_AWARDS.map(({ title: award, des }) => (
          <View key={award} style={{ paddingHorizontal: space.xl, gap: space.sm }}>
            <Text variant="semiBold.text" style={[styles.centred, styles.title]}>
              {award}
            </Text>
            <Text variant="regular.note" tone="quiet" style={styles.centred}>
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
