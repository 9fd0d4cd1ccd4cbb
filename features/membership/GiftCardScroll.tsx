import { StyleSheet, View } from "react-native";

import { Picture } from "../../components/Picture";
import { Strip } from "../../components/Strip";
import { Text } from "../../components/text/Text";
import { benefitInHindi } from "../../data/config/planBenefitsInHindi";
import type { TierConfig } from "../../data/config/tiers";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

interface GiftCardScrollProps {
  plans: readonly TierConfig[];
  /** The tiers' names in place of their prices. */
  showTitle?: boolean;
}

/** What comes with each tier. */
export function GiftCardScroll({ plans, showTitle = false }: GiftCardScrollProps) {
  const { language } = useTranslation();
  const { colors, isDark } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, corner } = useRhythm();
  const light = showTitle ? "transparent" : colors.ACCENT.accent5;
  return (
    <Strip width={wp(isLandscape ? 40 : 80)}>
      {plans.map(({ title, price, image, darkImage, benefits }) => (
        <View
          key={title}
          style={[
            styles.card,
            {
              gap: space.apart,
              padding: space.edge,
              borderColor: colors.border,
              borderRadius: corner.card,
              backgroundColor: isDark ? "#000" : light,
            },
          ]}
        >
          <Picture
            source={isDark ? darkImage : image}
            contentFit="contain"
            style={{ width: "100%", height: wp(isLandscape ? 20 : 42) }}
          />
          <Text accessibilityRole="header" aria-level={3} set="semiBold.headline" tone="accent">
            {showTitle ? title : price}
          </Text>
          <View style={{ gap: space.near }}>
            {benefits.map((benefit) => (
              <View key={benefit} accessible style={[styles.line, { gap: space.near }]}>
                <Text set="regular.note">•</Text>
                <Text set="regular.note" style={styles.words}>
                  {language === "hi" ? benefitInHindi(benefit) : benefit}
                </Text>
              </View>
            ))}
          </View>
        </View>
      ))}
    </Strip>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderWidth: 1 },
  line: { flexDirection: "row" },
  words: { flexShrink: 1 },
});
