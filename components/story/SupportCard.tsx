import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { supportCardImg } from "../../data/config/settings";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { AppImage } from "../AppImage";
import { Button } from "../Button";
import { Title } from "../Title";
import { Text } from "../text/Text";
import { hiddenFromTalkBack } from "../text/hiddenFromTalkBack";

interface SupportCardProps {
  /** Layout of the card. "detail" is for story pages: the image is above the text instead of below it. */
  type?: "detail";
  title?: string;
  /** Description below the title. */
  des?: string;
}

/** Card that asks the user to support Kestoria with a subscription. */
export function SupportCard({ type, title, des = "" }: SupportCardProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { colors, isDark } = useTheme();
  const { isLandscape } = useWindowSizes();
  const { space, corner } = useSpacing();
  const heading = title || t("frontPage:supportContent");

  const titleAndDescription = (
    <View {...hiddenFromTalkBack} style={{ gap: space.sm }}>
      <Title value={heading} />
      <Text variant="regular.h7">{des}</Text>
    </View>
  );

  return (
    <View
      role="group"
      aria-label={`${heading} ${des} `}
      style={{
        padding: space.lg,
        gap: space.md,
        borderRadius: corner.small,
        backgroundColor: isDark ? colors.ACCENT.accent3 : colors.ACCENT.accent2,
      }}
    >
      {type === "detail" ? null : titleAndDescription}
      <AppImage
        source={supportCardImg}
        style={[styles.image, { aspectRatio: isLandscape ? 3 : 16 / 9, borderRadius: corner.small }]}
      />
      {type === "detail" ? titleAndDescription : null}
      <Button
        fullWidth
        border
        value={t("common:SubscribeNow")}
        accessibilityLabel={t("common:SubscribeNow")}
        accessibilityHint="Press to subscribe"
        onClick={() => navigate("Subscribe")}
      />
    </View>
  );
}

const styles = StyleSheet.create({ image: { width: "100%" } });
