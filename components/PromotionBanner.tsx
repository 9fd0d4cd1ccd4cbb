import { StyleSheet, View } from "react-native";

import { Button } from "./Button";
import { Text } from "./text/Text";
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
      <Text accessibilityRole="header" set="semiBold.subtitle" style={styles.centred}>
        {title}
      </Text>
      <Text set="regular.note" tone="quiet" style={styles.centred}>
        {text}
      </Text>
      <Button padding value={button} accessibilityHint={t("frontPage:bannerHint")} onClick={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: "center", borderBottomWidth: 1 },
  centred: { textAlign: "center" },
});
