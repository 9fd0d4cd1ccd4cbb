import { StyleSheet, View } from "react-native";

import { AppImage } from "../../components/AppImage";
import { HorizontalScroll } from "../../components/HorizontalScroll";
import { Text } from "../../components/text/Text";
import { getHindiBenefit } from "../../data/config/planBenefitsInHindi";
import type { TierConfig } from "../../data/config/tiers";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

interface GiftCardScrollProps {
  /** Contribution tiers. Each has a card that lists its gifts. */
  plans: readonly TierConfig[];
  /** True to show the name of each tier, false to show its price. */
  showTitle?: boolean;
}

/** Shows the gifts that users receive for a contribution: a horizontal row with a card for each tier. */
export function GiftCardScroll({ plans, showTitle = false }: GiftCardScrollProps) {
  const { language } = useTranslation();
  const { colors, isDark } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  const lightModeBackground = showTitle ? "transparent" : colors.ACCENT.accent5;
  return (
    <HorizontalScroll itemWidth={wp(isLandscape ? 40 : 80)}>
      {plans.map(({ title, price, image, darkImage, benefits }) => (
        <View
          key={title}
          style={[
            styles.card,
            {
              gap: space.md,
              padding: space.lg,
              borderColor: colors.border,
              borderRadius: corner.card,
              backgroundColor: isDark ? "#000" : lightModeBackground,
            },
          ]}
        >
          <AppImage
            source={isDark ? darkImage : image}
            contentFit="contain"
            style={{ width: "100%", height: wp(isLandscape ? 20 : 42) }}
          />
          <Text accessibilityRole="header" aria-level={3} variant="semiBold.headline" tone="accent">
            {showTitle ? title : price}
          </Text>
          <View style={{ gap: space.sm }}>
            {benefits.map((benefit) => (
              <View key={benefit} accessible style={[styles.benefit, { gap: space.sm }]}>
                <Text variant="regular.note">•</Text>
                <Text variant="regular.note" style={styles.benefitText}>
                  {language === "hi" ? getHindiBenefit(benefit) : benefit}
                </Text>
              </View>
            ))}
          </View>
        </View>
      ))}
    </HorizontalScroll>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderWidth: 1 },
  benefit: { flexDirection: "row" },
  benefitText: { flexShrink: 1 },
});
