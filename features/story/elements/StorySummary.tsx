import { View } from "react-native";

import { HtmlText } from "../../../components/html/HtmlText";
import { Text } from "../../../components/text/Text";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useStoryHtmlStyles } from "../useStoryHtmlStyles";
import type { ElementProps } from "./ElementProps";

export function StorySummary({ element: { text } }: ElementProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner } = useSpacing();
  const htmlStyles = useStoryHtmlStyles({ isSummary: true });
  if (!text) return null;
  return (
    <View
      style={{
        backgroundColor: colors.NEUTRAL.neutral3,
        borderRadius: corner.small,
        padding: space.lg,
        gap: space.sm,
      }}
    >
      <Text accessibilityRole="header" variant="semiBold.h7" tone="signal">
        {t("story:summary")}
      </Text>
      <HtmlText html={text} htmlStyles={htmlStyles} onLinkPress={(url) => void onOpenUrl({ url })} />
    </View>
  );
}
