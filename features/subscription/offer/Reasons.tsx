import { StyleSheet, View } from "react-native";

import { Swiper } from "../../../components/swiper/Swiper";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const slides = [
  ["subscribe:56", "subscribe:61"],
  ["subscribe:57", "subscribe:62"],
  ["subscribe:58", "subscribe:63"],
  ["subscribe:59", "subscribe:64"],
  ["subscribe:60", "subscribe:65"],
] as const;

/** Why readers subscribe. */
export function Reasons() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { width } = useWindowSizes();
  const { space, corner } = useRhythm();
  return (
    <Swiper width={width - 2 * space.edge} gap={space.edge}>
      {slides.map(([title, words]) => (
        <View
          key={title}
          style={[
            styles.slide,
            {
              gap: space.near,
              padding: space.edge,
              borderRadius: corner.card,
              backgroundColor: colors.NEUTRAL.neutral2,
            },
          ]}
        >
          <Text accessibilityRole="header" set="bold.headline">
            {t(title)}
          </Text>
          <Text set="regular.text">{t(words)}</Text>
        </View>
      ))}
    </Swiper>
  );
}

const styles = StyleSheet.create({ slide: { flexGrow: 1 } });
