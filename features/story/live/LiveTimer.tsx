import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import type { splitSeconds } from "./parseEventDate";

const timeUnits = ["days", "hours", "minutes", "seconds"] as const;

/** Countdown to the start of a live event, on top of the cover image. */
export function LiveTimer({ remainingTime }: { remainingTime: Partial<ReturnType<typeof splitSeconds>> }) {
  const { t } = useTranslation();
  const { space, corner, scale } = useSpacing();
  return (
    <View role="timer" style={[StyleSheet.absoluteFill, styles.panel, { gap: space.md, padding: space.lg }]}>
      <Text variant="semiBold.h4" style={styles.white}>
        {t("story:startsIn")}
      </Text>
      <View style={[styles.row, { maxWidth: scale(420), gap: space.sm }]}>
        {timeUnits.map((unit) => (
          <View key={unit} accessible style={[styles.box, { borderRadius: corner.small, paddingVertical: space.sm }]}>
            <Text variant="bold.h2" style={[styles.white, styles.number]}>
              {remainingTime[unit] ?? 0}
            </Text>
            <Text variant="regular.note" numberOfLines={1} style={styles.white}>
              {t(`story:${unit}`)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", justifyContent: "center", backgroundColor: "#000a" },
  row: { flexDirection: "row", alignSelf: "stretch" },
  box: { flex: 1, alignItems: "center", backgroundColor: "#ffffff24" },
  white: { color: "#fff", textAlign: "center" },
  number: { fontVariant: ["tabular-nums"] },
});
