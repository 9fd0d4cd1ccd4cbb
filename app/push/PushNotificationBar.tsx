import { StyleSheet, View } from "react-native";

import { BannerFrame } from "../../components/BannerFrame";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";

const VISIBLE_DURATION_MS = 5000;

interface PushNotificationBarProps {
  title: string;
  /** Text below the title. */
  notificationMessage?: string;
  /** Called when the user taps the bar. */
  callback: () => void;
  /** Must unmount the bar. Called after the bar has slid out, or after `callback`. */
  closeAction: () => void;
}

/** Shows a push notification that arrived while the app is in the foreground. */
export function PushNotificationBar({ title, notificationMessage, callback, closeAction }: PushNotificationBarProps) {
  const { t } = useTranslation();
  const { colors, isDark } = useTheme();
  const { space } = useSpacing();
  const fullText = [title, notificationMessage].filter(Boolean).join(". ");

  return (
    <BannerFrame
      kind="message"
      durationMs={VISIBLE_DURATION_MS}
      announcement={fullText}
      onPress={callback}
      onClosed={closeAction}
      label={fullText}
      hint={t("app:opensMessage")}
      style={{
        ...styles.card,
        backgroundColor: isDark ? colors.NEUTRAL.neutral3 : colors.white,
        borderBottomColor: colors.NEUTRAL.neutral5,
      }}
    >
      <View style={{ gap: space.xs }}>
        <Text variant="bold.text">{title}</Text>
        {notificationMessage ? <Text variant="regular.note">{notificationMessage}</Text> : null}
      </View>
    </BannerFrame>
  );
}

const styles = StyleSheet.create({
  card: { borderBottomWidth: StyleSheet.hairlineWidth, boxShadow: "0 6px 24px rgba(0, 0, 0, 0.24)" },
});
