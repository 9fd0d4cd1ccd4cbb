/*
 * Shows a centred notice whose text and optional button both follow from the connection status,
 * while reloading is left to the caller's `onRefresh`.
 */
import { StyleSheet, View } from "react-native";

import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { Press } from "../Press";
import { CentredText } from "../text/CentredText";
import { Text } from "../text/Text";

/** In place of a page from elsewhere that shows nothing: why, and how to ask for it again. */
export function MissingPage({ color, onRefresh }: { color: string; onRefresh: () => void }) {
  const { t } = useTranslation();
  // `touch` is used as a minimum height, so the button can still grow with larger text.
  const { space, touch } = useRhythm();
  // When this is false, the text changes to "embeds:offline" and the button is removed, so
  // `onRefresh` can't be called from here.
  const isOnline = useOnline();
  return (
    <View style={[styles.note, { paddingHorizontal: space.edge }]}>
      <CentredText accessibilityRole="alert" set="regular.h7" style={{ color }}>
        {t(isOnline ? "embeds:failed" : "embeds:offline")}
      </CentredText>
      {isOnline ? (
        <Press onPress={onRefresh} style={[styles.button, { minHeight: touch, paddingHorizontal: space.edge }]}>
          <Text set="semiBold.h7" style={[styles.link, { color }]}>
            {t("embeds:again")}
          </Text>
        </Press>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { alignItems: "center" },
  button: { justifyContent: "center" },
  link: { textDecorationLine: "underline" },
});
