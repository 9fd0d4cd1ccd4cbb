import { StyleSheet, View } from "react-native";

import { useOnline } from "../../data/state/useOnline";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { PressableOpacity } from "../PressableOpacity";
import { CentredText } from "../text/CentredText";
import { Text } from "../text/Text";

/** In place of a page from elsewhere that shows nothing: why, and how to ask for it again. */
export function EmbedError({ color, onRefresh }: { color: string; onRefresh: () => void }) {
  const { t } = useTranslation();
  const { space, minTouchSize } = useSpacing();
  const isOnline = useOnline();
  return (
    <View style={[styles.note, { paddingHorizontal: space.lg }]}>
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

const styles = StyleSheet.create({
  note: { alignItems: "center" },
  button: { justifyContent: "center" },
  link: { textDecorationLine: "underline" },
});
