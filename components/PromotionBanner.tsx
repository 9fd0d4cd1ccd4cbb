import { StyleSheet, View } from "react-native";

import { Button } from "./Button";
import { Text } from "./text/Text";
import { useTranslation } from "../i18n/useTranslation";
import { useReaderLevel } from "../theme/useReaderLevel";
import { useRhythm } from "../theme/useRhythm";
import { useTextLevels } from "../theme/useTextLevels";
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
  const titleLevel = useReaderLevel({ Small: "h7", Regular: "h6", Large: "h4" });
  const { note } = useTextLevels();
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
      <Text accessibilityRole="header" set={`semiBold.${titleLevel}`} style={styles.centred}>
        {title}
      </Text>
      <Text set={`regular.${note}`} tone="quiet" style={styles.centred}>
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
