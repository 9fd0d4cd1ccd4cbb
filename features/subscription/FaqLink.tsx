import { useNavigation } from "@react-navigation/native";
import type { TextStyle } from "react-native";

import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";

interface FaqLinkProps {
  route: "FaqList" | "PodcastFaq";
  style?: TextStyle;
}

/** A line of text that links to a page of the FAQ. */
export function FaqLink({ route, style }: FaqLinkProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  return (
    <Text variant="regular.text" style={style}>
      {`${t("purchase:faqLine")} `}
      <Text
        accessibilityRole="link"
        tone="accent"
        onPress={() => navigate(route)}
        style={{ textDecorationLine: "underline" }}
      >
        {t("purchase:faqLink")}
      </Text>
    </Text>
  );
}
