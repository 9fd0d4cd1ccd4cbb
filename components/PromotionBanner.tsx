import { StyleSheet, View } from "react-native";

import { useTranslation } from "../i18n/useTranslation";
import { useSpacing } from "../theme/useSpacing";
import { useTheme } from "../theme/useTheme";
import { Button } from "./Button";
import { CentredText } from "./text/CentredText";

interface PromotionBannerProps {
  title: string;
  text: string;
  buttonText: string;
  onPress: () => void;
}

export function PromotionBanner({ title, text, buttonText, onPress }: PromotionBannerProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  return (
    <View
      style={[
        styles.banner,
        {
          paddingHorizontal: space.lg,
          paddingVertical: space.md,
          gap: space.xs,
          borderBottomColor: colors.border,
        },
      ]}
    >
      <CentredText accessibilityRole="header" variant="semiBold.subtitle">
        {title}
      </CentredText>
      <CentredText variant="regular.note" tone="quiet">
        {text}
      </CentredText>
      <Button padding value={buttonText} accessibilityHint={t("frontPage:bannerHint")} onClick={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: "center", borderBottomWidth: 1 },
});
