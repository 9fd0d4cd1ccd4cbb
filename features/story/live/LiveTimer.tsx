import { StyleSheet, View } from "react-native";

import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import type { partsOf } from "./eventDate";

const parts = ["days", "hours", "minutes", "seconds"] as const;

/** Counts down to an event, over its picture. */
export function LiveTimer({ time }: { time: Partial<ReturnType<typeof partsOf>> }) {
  const { t } = useTranslation();
  const { space, corner } = useRhythm();
  return (
    <View role="timer" style={[StyleSheet.absoluteFill, styles.panel, { gap: space.apart, padding: space.edge }]}>
      <Text set="semiBold.h4" style={styles.white}>
        {t("story:startsIn")}
      </Text>
      <View style={[styles.row, { gap: space.near }]}>
        {parts.map((part) => (
          <View key={part} accessible style={[styles.box, { borderRadius: corner.small, paddingVertical: space.near }]}>
            <Text set="bold.h2" style={[styles.white, styles.number]}>
              {time[part] ?? 0}
            </Text>
            <Text set="regular.note" numberOfLines={1} style={styles.white}>
              {t(`story:${part}`)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", justifyContent: "center", backgroundColor: "#000a" },
  row: { flexDirection: "row", alignSelf: "stretch", maxWidth: 420 },
  box: { flex: 1, alignItems: "center", backgroundColor: "#ffffff24" },
  white: { color: "#fff", textAlign: "center" },
  number: { fontVariant: ["tabular-nums"] },
});
