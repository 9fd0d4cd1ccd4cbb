/*
 * Renders a centred message and, below it, a button that hands the retry to the parent through
 * `onRefresh`. It keeps no state of its own: the connection status decides what is shown, and the
 * parent chooses the colour.
 */
import { StyleSheet, View } from "react-native";

import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { PressableOpacity } from "../PressableOpacity";
import { CentredText } from "../text/CentredText";
import { Text } from "../text/Text";

/** Explains why an embedded page is missing. Has a retry button if the device is online. */
export function EmbedError({ color, onRefresh }: { color: string; onRefresh: () => void }) {
  const { t } = useTranslation();
  const { space, minTouchSize } = useSpacing();
  // Picks the message and the button together, so the offline text never comes with a retry
  // button.
  const isOnline = useOnline();
  return (
    <View style={[styles.container, { paddingHorizontal: space.lg }]}>
      <CentredText accessibilityRole="alert" variant="regular.h7" style={{ color }}>
        {t(isOnline ? "embeds:failed" : "embeds:offline")}
      </CentredText>
      {isOnline ? (
        <PressableOpacity
          onPress={onRefresh}
          style={[styles.button, { minHeight: minTouchSize, paddingHorizontal: space.lg }]}
        >
          <Text variant="semiBold.h7" style={[styles.link, { color }]}>
            {t("embeds:again")}
          </Text>
        </PressableOpacity>
      ) : null}
    </View>
  );
}

/**
 * Centring the items also keeps the button only as wide as its text and padding.
 */
const styles = StyleSheet.create({
  container: { alignItems: "center" },
  button: { justifyContent: "center" },
  link: { textDecorationLine: "underline" },
});
