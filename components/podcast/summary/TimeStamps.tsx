import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useStoryFont } from "../../../theme/useStoryFont";
import { useTheme } from "../../../theme/useTheme";
import { PressableOpacity } from "../../PressableOpacity";
import { Text } from "../../text/Text";
import type { TimeCode } from "./convertSummary";
import { convertTimeStamp, type Chapter } from "./convertTimeStamp";

const DOT = 12;
const RAIL = 2;

interface TimeStampsProps {
  timeCodes: readonly TimeCode[];
  /** Seconds. */
  durationPlayed?: number;
  onSeekToTimeStamp: (seconds: number) => void;
  /** White on a dark ground, whatever the palette. */
  dark?: boolean;
}

interface ChapterRowProps extends Pick<TimeStampsProps, "dark" | "onSeekToTimeStamp"> {
  chapter: Chapter;
  isLast: boolean;
}

function ChapterRow({ chapter, isLast, dark, onSeekToTimeStamp }: ChapterRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const fontFamily = useStoryFont();
  const { time, description, timeInSeconds, isPlayed, percentagePlayed } = chapter;
  const [start = "", end] = time.split(/ - | to /);
  const { accent7, accent11 } = colors.ACCENT;

  return (
    <PressableOpacity
      accessibilityLabel={`${time} ${description}`}
      accessibilityHint={t("podcast:seekHint")}
      // The very start would count as no position at all.
      onPress={() => onSeekToTimeStamp(timeInSeconds || 1)}
      style={[styles.row, { columnGap: space.md }]}
    >
      <View style={styles.line}>
        {isLast ? null : (
          <View style={[styles.rail, { backgroundColor: colors.border }]}>
            <View style={{ height: `${percentagePlayed}%`, backgroundColor: accent11 }} />
          </View>
        )}
        <View style={[styles.dot, { backgroundColor: isPlayed ? accent7 : colors.border }]} />
      </View>
      <Text
        variant="regular.text"
        style={[styles.words, { fontFamily, paddingBottom: isLast ? 0 : space.md }, dark && styles.white]}
      >
        <Text style={[styles.start, { color: dark ? "#fff" : accent11 }]}>{start}</Text>
        {end ? t("podcast:until", { end }) : "  "}
        {description}
      </Text>
    </PressableOpacity>
  );
}

/** An episode's chapters, one below the other along a line that shows how far it was heard. */
export function TimeStamps({ timeCodes, durationPlayed, ...row }: TimeStampsProps) {
  const chapters = convertTimeStamp(timeCodes, durationPlayed);
  return (
    <View>
      {chapters.map((chapter, i) => (
        <ChapterRow key={`${i} ${chapter.time}`} {...row} chapter={chapter} isLast={i === chapters.length - 1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  line: { width: DOT },
  rail: { position: "absolute", top: DOT / 2, bottom: -DOT / 2, left: (DOT - RAIL) / 2, width: RAIL },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, marginTop: DOT / 3 },
  words: { flex: 1, minWidth: 0 },
  white: { color: "#fff" },
  start: { fontVariant: ["tabular-nums"] },
});
