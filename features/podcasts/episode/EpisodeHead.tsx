import { StyleSheet, View } from "react-native";

import { GetIcon } from "../../../components/icons/GetIcon";
import { episodeDate } from "../../../components/podcast/episodeFacts";
import { PodcastCover } from "../../../components/podcast/PodcastCover";
import { useDateText } from "../../../components/story/useDateText";
import { Text } from "../../../components/text/Text";
import type { PodcastEpisode } from "../../../data/records/podcast";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

/** What the episode is called, of which show, and since when it can be heard. */
export function EpisodeHead({ episode }: { episode: Partial<PodcastEpisode> }) {
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  const date = useDateText(episodeDate(episode), true);
  const { title, showTitle, cover, showCover, status_type } = episode;

  return (
    <View style={{ gap: space.apart }}>
      <View style={[styles.row, { gap: space.apart }]}>
        <PodcastCover url={cover || showCover} size={wp(isLandscape ? 9 : 16)} />
        <View style={[styles.words, { gap: space.close }]}>
          <Text set="medium.text">{showTitle}</Text>
          <Text set="regular.note" tone="quiet">
            {date}
          </Text>
        </View>
      </View>
      <Text accessibilityRole="header" aria-level={1} set="semiBold.headline">
        {status_type === "draft" ? <>{GetIcon("lock|MaterialCommunityIcons", colors.black, 20)} </> : null}
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, words: { flex: 1 } });
