import { StyleSheet, View } from "react-native";

import { Swiper } from "../../../components/swiper/Swiper";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const slides = [
  ["subscribe:56", "subscribe:61"],
  ["subscribe:57", "subscribe:62"],
  ["subscribe:58", "subscribe:63"],
  ["subscribe:59", "subscribe:64"],
  ["subscribe:60", "subscribe:65"],
] as const;

export function ReasonsToSubscribe() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { width } = useWindowSizes();
  const { space, corner } = useSpacing();
  return (
    <Swiper pageWidth={width - 2 * space.lg} gap={space.lg}>
      {slides.map(([title, text]) => (
        <View
          key={title}
          style={[
            styles.slide,
            {
              gap: space.sm,
              padding: space.lg,
              borderRadius: corner.card,
              backgroundColor: colors.NEUTRAL.neutral2,
            },
          ]}
        >
          <Text accessibilityRole="header" variant="bold.headline">
            {t(title)}
          </Text>
          <Text variant="regular.text">{t(text)}</Text>
        </View>
      ))}
    </Swiper>
  );
}

const styles = StyleSheet.create({ slide: { flexGrow: 1 } });
