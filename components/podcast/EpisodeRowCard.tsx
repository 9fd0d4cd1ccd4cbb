import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import type { DownloadRecord, HistoryEntry, PlayerTrack } from "../../data/records/podcast";
import { useTranslation } from "../../i18n/useTranslation";
import { VoiceOverElement } from "../../platform/accessibility/VoiceOverElement";
import { useSpacing } from "../../theme/useSpacing";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { useRelativeDate } from "../story/useRelativeDate";
import { Text } from "../text/Text";
import { getTextLanguageProps } from "../text/getTextLanguageProps";
import { EpisodeLayout } from "./EpisodeLayout";
import { getEpisodeDate, formatEpisodeLength } from "./episodeDetails";

interface EpisodeRowCardProps extends PropsWithChildren {
  episodeInfo: HistoryEntry | PlayerTrack | DownloadRecord;
  index?: number;
  /** White text and icons, for a background that is dark in every palette. */
  dark?: boolean;
  hideBorderBottom?: boolean;
  onCardPress: () => void;
  /** Adds a remove button. */
  onRemove?: () => void;
  /** True if `onRemove` removes the episode from the queue, false if it deletes the download. */
  removesFromQueue?: boolean;
}

/** Row in the user's queue, history or downloads. Its children are the buttons of the episode. */
export function EpisodeRowCard({
  episodeInfo,
  index,
  dark,
  hideBorderBottom,
  onCardPress,
  onRemove,
  removesFromQueue,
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
        !hideBorderBottom && styles.border,
      ]}
    >
      <View style={onRemove && { paddingRight: minTouchSize - space.sm }}>
        <EpisodeLayout
          episode={episodeInfo}
          coverSize={wp(isLandscape ? 8 : 15)}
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
              <VoiceOverElement {...getTextLanguageProps(showTitle)}>
                <Text variant="regular.h9" tone="quiet" style={[{ fontFamily }, dark && styles.white]}>
                  {showTitle}
                </Text>
              </VoiceOverElement>
            ) : null
          }
        >
          <View style={[styles.buttons, { gap: space.sm }]}>{children}</View>
        </EpisodeLayout>
      </View>
      {onRemove ? (
        <PressableOpacity
          accessibilityLabel={t(removesFromQueue ? "podcast:removeFromQueue" : "podcast:removeDownloadLabel")}
          accessibilityHint={t(removesFromQueue ? "podcast:removeFromQueueHint" : "podcast:removeDownloadHint")}
          onPress={onRemove}
          style={[styles.removeButton, { width: minTouchSize, height: minTouchSize }]}
        >
          {GetIcon("x|Feather", dark ? "#fff" : colors.NEUTRAL.neutral11, 18)}
        </PressableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  border: { borderBottomWidth: 1 },
  buttons: { flexDirection: "row", alignItems: "center" },
  white: { color: "#fff" },
  removeButton: { position: "absolute", top: 0, right: -12, alignItems: "center", justifyContent: "center" },
});
