import { StyleSheet, View, type TextStyle } from "react-native";

import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useStoryFont } from "../../../theme/useStoryFont";
import { useTheme } from "../../../theme/useTheme";
import { PressableOpacity } from "../../PressableOpacity";
import { Text } from "../../text/Text";
import { convertTimeStamp, type ChapterWithProgress } from "./convertTimeStamp";
import type { Chapter } from "./splitSummaryIntoChapters";

const DOT_SIZE = 12;
const RAIL_WIDTH = 2;

interface TimeStampsProps {
  /** Chapters of the episode, each with its start time and description. */
  timeCodes: readonly Chapter[];
  /** Playback position in seconds. */
  durationPlayed?: number;
  onSeekToTimeStamp: (seconds: number) => void;
  onLinkPress: (url: string) => void;
  linkStyle: TextStyle;
  /** White text, for a background that is dark in every palette. */
  dark?: boolean;
}

interface ChapterRowProps extends Omit<TimeStampsProps, "timeCodes" | "durationPlayed"> {
  chapter: ChapterWithProgress;
  isLast: boolean;
}

function ChapterRow({ chapter, isLast, dark, onSeekToTimeStamp, onLinkPress, linkStyle }: ChapterRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const fontFamily = useStoryFont();
  const { time, description, textRuns, timeInSeconds, isPlayed, percentagePlayed } = chapter;
  const [start = "", end] = time.split(/ - | to /);
  const { accent7, accent11 } = colors.ACCENT;
  const buttonProps = {
    accessibilityRole: "button",
    accessibilityLabel: `${time} ${description}`,
    accessibilityHint: t("podcast:seekHint"),
    // The player ignores a position of 0, so start at the first second.
    onPress: () => onSeekToTimeStamp(timeInSeconds || 1),
  } as const;

  return (
    // A button can't contain links. So if there are any, only the time is a button for screen readers.
    <PressableOpacity
      {...(textRuns ? { accessible: false, onPress: buttonProps.onPress } : buttonProps)}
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
        style={[styles.text, { fontFamily, paddingBottom: isLast ? 0 : space.md }, dark && styles.white]}
      >
        <Text {...(textRuns && buttonProps)} style={[styles.start, { color: dark ? "#fff" : accent11 }]}>
          {start}
        </Text>
        {end ? t("podcast:until", { end }) : "  "}
        {textRuns?.map(({ text, href }, index) =>
          href ? (
            <Text key={index} accessibilityRole="link" onPress={() => onLinkPress(href)} style={linkStyle}>
              {text}
            </Text>
          ) : (
            text
          ),
        ) ?? description}
      </Text>
    </PressableOpacity>
  );
}

/** List of an episode's chapters with their start times, along a line that shows the user's progress. */
export function TimeStamps({ timeCodes, durationPlayed, ...rowProps }: TimeStampsProps) {
  const chapters = convertTimeStamp(timeCodes, durationPlayed);
  return (
    <View>
      {chapters.map((chapter, i) => (
        <ChapterRow key={`${i} ${chapter.time}`} {...rowProps} chapter={chapter} isLast={i === chapters.length - 1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  line: { width: DOT_SIZE },
  rail: {
    position: "absolute",
    top: DOT_SIZE / 2,
    bottom: -DOT_SIZE / 2,
    left: (DOT_SIZE - RAIL_WIDTH) / 2,
    width: RAIL_WIDTH,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, marginTop: DOT_SIZE / 3 },
  text: { flex: 1, minWidth: 0 },
  white: { color: "#fff" },
  start: { fontVariant: ["tabular-nums"] },
});
