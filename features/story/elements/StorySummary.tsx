import { View } from "react-native";

import { HtmlText } from "../../../components/html/HtmlText";
import { Text } from "../../../components/text/Text";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useReadingLook } from "../useReadingLook";
import type { ElementProps } from "./ElementProps";

/** The story in a few lines, before it begins. */
export function StorySummary({ element: { text } }: ElementProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner } = useRhythm();
  const look = useReadingLook({ isSummary: true });
  if (!text) return null;
  return (
    <View
      style={{
        backgroundColor: colors.NEUTRAL.neutral3,
        borderRadius: corner.small,
        padding: space.edge,
        gap: space.near,
      }}
    >
      <Text accessibilityRole="header" set="semiBold.h7" tone="signal">
        {t("story:summary")}
      </Text>
      <HtmlText html={text} look={look} onLinkPress={(url) => void onOpenUrl({ url })} />
    </View>
  );
}
