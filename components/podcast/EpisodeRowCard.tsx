import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import type { DownloadRecord, HistoryEntry, PlayerTrack } from "../../data/records/podcast";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { useRelativeDate } from "../story/useRelativeDate";
import { Text } from "../text/Text";
import { EpisodeFrame } from "./EpisodeFrame";
import { getEpisodeDate, formatEpisodeLength } from "./episodeDetails";

interface EpisodeRowCardProps extends PropsWithChildren {
  episodeInfo: HistoryEntry | PlayerTrack | DownloadRecord;
  index?: number;
  /** On a dark ground, whatever the palette. */
  dark?: boolean;
  hideBorderBottom?: boolean;
  onCardPress: () => void;
  /** Without it the row has no cross. */
  onRemove?: () => void;
  /** What is removed is its place in the queue, not its file. */
  isQueued?: boolean;
}

/** An episode as a row of the reader's own lists: the queue, the history, the downloads. Its controls are given to it. */
export function EpisodeRowCard({
  episodeInfo,
  index,
  dark,
  hideBorderBottom,
  onCardPress,
  onRemove,
  isQueued,
  children,
}: EpisodeRowCardProps) {
  const { t, language } = useTranslation();
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, minTouchSize } = useSpacing();
  const fontFamily = useStoryFont();
  const date = useRelativeDate(getEpisodeDate(episodeInfo));
  const { title = "", subtitle = "", showTitle, duration } = episodeInfo;

  return (
    <View
      style={[
        { paddingVertical: space.md, borderBottomColor: dark ? "#ffffff33" : colors.border },
        !hideBorderBottom && styles.line,
      ]}
    >
      <View style={onRemove && { paddingRight: minTouchSize - space.sm }}>
        <EpisodeFrame
          episode={episodeInfo}
          cover={wp(isLandscape ? 8 : 15)}
          index={index}
          dark={dark}
          titleVariant="semiBold.note"
          label={t("podcast:rowLabel", {
            title,
            subtitle,
            date,
            length: formatEpisodeLength(Number(duration), language),
          })}
          onPress={onCardPress}
          aboveTitle={
            showTitle ? (
              <Text variant="regular.h9" tone="quiet" style={[{ fontFamily }, dark && styles.white]}>
                {showTitle}
              </Text>
            ) : null
          }
        >
          <View style={[styles.controls, { gap: space.sm }]}>{children}</View>
        </EpisodeFrame>
      </View>
      {onRemove ? (
        <PressableOpacity
          accessibilityLabel={t(isQueued ? "podcast:removeFromQueue" : "podcast:removeDownloadLabel")}
          accessibilityHint={t(isQueued ? "podcast:removeFromQueueHint" : "podcast:removeDownloadHint")}
          onPress={onRemove}
          style={[styles.remove, { width: minTouchSize, height: minTouchSize }]}
        >
          {GetIcon("x|Feather", dark ? "#fff" : colors.NEUTRAL.neutral11, 18)}
        </PressableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1 },
  controls: { flexDirection: "row", alignItems: "center" },
  white: { color: "#fff" },
  remove: { position: "absolute", top: 0, right: -12, alignItems: "center", justifyContent: "center" },
});
