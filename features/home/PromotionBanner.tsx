import { StyleSheet, View } from "react-native";

import { Button } from "../../components/Button";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useReaderLevel } from "../../theme/useReaderLevel";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";

interface PromotionBannerProps {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

export function PromotionBanner({ title, text, button, onPress }: PromotionBannerProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space } = useRhythm();
  const titleLevel = useReaderLevel({ Small: "h7", Regular: "h6", Large: "h4" });
  const textLevel = useReaderLevel({ Small: "h9", Regular: "h8", Large: "h6" });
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
      <Text
        accessibilityRole="header"
        style={[typography.semiBold[titleLevel], styles.centred, { color: colors.NEUTRAL.neutral12 }]}
      >
        {title}
      </Text>
      <Text style={[typography.regular[textLevel], styles.centred, { color: colors.NEUTRAL.neutral11 }]}>{text}</Text>
      <Button padding value={button} accessibilityHint={t("frontPage:bannerHint")} onClick={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: "center", borderBottomWidth: 1 },
  centred: { textAlign: "center" },
});
