import { StyleSheet, View } from "react-native";

import { Button } from "./Button";
import { CentredText } from "./text/CentredText";
import { useTranslation } from "../i18n/useTranslation";
import { useRhythm } from "../theme/useRhythm";
import { useTheme } from "../theme/useTheme";

interface PromotionBannerProps {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

export function PromotionBanner({ title, text, button, onPress }: PromotionBannerProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useRhythm();
  return (
    <View
      style={[
        styles.banner,
        {
          paddingHorizontal: space.edge,
          paddingVertical: space.apart,
          gap: space.close,
          borderBottomColor: colors.border,
        },
      ]}
    >
      <CentredText accessibilityRole="header" set="semiBold.subtitle">
        {title}
      </CentredText>
      <CentredText set="regular.note" tone="quiet">
        {text}
      </CentredText>
      <Button padding value={button} accessibilityHint={t("frontPage:bannerHint")} onClick={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: "center", borderBottomWidth: 1 },
});
