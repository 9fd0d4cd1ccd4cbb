import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { PodcastEpisode } from "../../data/records/podcast";
import { useTranslation } from "../../i18n/useTranslation";
import { platformName } from "../../platform/device/platformName";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { Text, type TextVariant } from "../text/Text";
import { PodcastCover } from "./PodcastCover";

interface EpisodeFrameProps extends PropsWithChildren {
  episode: Partial<PodcastEpisode>;
  /** The cover's width, in points. */
  cover: number;
  index?: number;
  titleVariant: TextVariant;
  /** Over the title. */
  aboveTitle?: ReactNode;
  /** On a dark ground, whatever the palette. */
  dark?: boolean;
  /** What a screen reader says of the whole. */
  label: string;
  onPress?: () => void;
}

/** One episode in a list: its cover and words lead to its page; under the words stand its controls. */
export function EpisodeFrame({
  episode: { title, status_type, cover: ownCover, showCover },
  cover,
  index,
  titleVariant,
  aboveTitle,
  dark,
  label,
  onPress,
  children,
}: EpisodeFrameProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const isSingleFocusStop = platformName === "android";
  const access = { accessibilityLabel: label, accessibilityHint: t("podcast:moreHint") };
  const color = dark ? "#fff" : colors.NEUTRAL.neutral12;

  return (
    <View style={[styles.row, { gap: space.md }]}>
      <PressableOpacity accessible={false} aria-hidden onPress={onPress}>
        <PodcastCover url={ownCover || showCover} size={cover} index={index} />
      </PressableOpacity>
      <View style={[styles.words, { gap: space.sm }]}>
        <PressableOpacity {...access} accessible={isSingleFocusStop} onPress={onPress} style={{ gap: space.xs }}>
          {aboveTitle}
          {title ? (
            <Text
              numberOfLines={2}
              variant={titleVariant}
              style={{ color }}
              {...(isSingleFocusStop ? undefined : { ...access, accessibilityRole: "button" })}
            >
              {status_type === "draft" ? <>{GetIcon("lock|MaterialCommunityIcons", color, 16)} </> : null}
              {title}
            </Text>
          ) : null}
        </PressableOpacity>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row" }, words: { flex: 1 } });
