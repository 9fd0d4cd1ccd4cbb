import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { PodcastEpisode } from "../../data/records/podcast";
import { platformName } from "../../platform/device/platformName";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { GetIcon } from "../icons/GetIcon";
import { Press } from "../Press";
import { Text, type TextSet } from "../text/Text";
import { useTheme } from "../../theme/useTheme";
import { PodcastCover } from "./PodcastCover";

interface EpisodeFrameProps extends PropsWithChildren {
  episode: Partial<PodcastEpisode>;
  /** The cover's width, in points. */
  cover: number;
  index?: number;
  titleSet: TextSet;
  /** Over the title. */
  above?: ReactNode;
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
  titleSet,
  above,
  dark,
  label,
  onPress,
  children,
}: EpisodeFrameProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useRhythm();
  const isOneStop = platformName === "android";
  const access = { accessibilityLabel: label, accessibilityHint: t("podcast:moreHint") };
  const color = dark ? "#fff" : colors.NEUTRAL.neutral12;

  return (
    <View style={[styles.row, { gap: space.apart }]}>
      <Press accessible={false} aria-hidden onPress={onPress}>
        <PodcastCover url={ownCover || showCover} size={cover} index={index} />
      </Press>
      <View style={[styles.words, { gap: space.near }]}>
        <Press {...access} accessible={isOneStop} onPress={onPress} style={{ gap: space.close }}>
          {above}
          {title ? (
            <Text
              numberOfLines={2}
              set={titleSet}
              style={{ color }}
              {...(isOneStop ? undefined : { ...access, accessibilityRole: "button" })}
            >
              {status_type === "draft" ? <>{GetIcon("lock|MaterialCommunityIcons", color, 16)} </> : null}
              {title}
            </Text>
          ) : null}
        </Press>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row" }, words: { flex: 1 } });
