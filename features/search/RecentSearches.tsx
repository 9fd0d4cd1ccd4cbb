import { StyleSheet, View } from "react-native";

import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { getStoryHeading } from "../../data/utilities/stories";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import type { RecentStory } from "./useRecentlySearchedStoriesHook";

interface RecentStoryCardProps {
  story: RecentStory;
  onRecentCardPress: () => void;
  onClear: () => void;
  noBorder?: boolean;
}

function RecentStoryCard({ story, onRecentCardPress, onClear, noBorder }: RecentStoryCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, touch } = useRhythm();
  const heading = getStoryHeading({ story });
  return (
    <View style={[styles.row, !noBorder && { borderBottomWidth: 1, borderBottomColor: colors.border }]}>
      <Press
        accessibilityLabel={t("search:openRecent", { headline: heading })}
        accessibilityHint={t("search:openRecentHint")}
        onPress={onRecentCardPress}
        style={[styles.heading, { minHeight: touch, paddingVertical: space.apart }]}
      >
        <Text set="regular.text">{heading}</Text>
      </Press>
      <Press
        accessibilityLabel={t("search:clearOne")}
        accessibilityHint={t("search:clearOneHint", { headline: heading })}
        onPress={onClear}
        style={[styles.clear, { width: touch, minHeight: touch }]}
      >
        {GetIcon("x|Feather", colors.NEUTRAL.neutral11, 20)}
      </Press>
    </View>
  );
}

interface RecentSearchesProps {
  recentStories: readonly RecentStory[];
  onPress: (story: RecentStory) => void;
  onClear: (story: RecentStory) => void;
  onClearAll: () => void;
}

/** The stories opened from earlier searches. */
export function RecentSearches({ recentStories, onPress, onClear, onClearAll }: RecentSearchesProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  if (!recentStories.length) return null;
  return (
    <View style={{ paddingHorizontal: space.edge, paddingTop: space.part }}>
      <View style={[styles.head, { gap: space.apart }]}>
        <Title value="Recent Search" smallFont />
        <Press
          accessibilityHint={t("search:clearAllHint")}
          onPress={onClearAll}
          style={[
            styles.all,
            {
              minHeight: touch,
              paddingHorizontal: space.apart,
              borderRadius: corner.small,
              borderColor: colors.border,
            },
          ]}
        >
          <Text set="medium.h8">{t("search:ClearRecent")}</Text>
        </Press>
      </View>
      {recentStories.map((story, index) => (
        <RecentStoryCard
          key={story.slug ?? story.id}
          story={story}
          noBorder={index === recentStories.length - 1}
          onRecentCardPress={() => onPress(story)}
          onClear={() => onClear(story)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  all: { borderWidth: 1, justifyContent: "center" },
  row: { flexDirection: "row" },
  heading: { flex: 1, justifyContent: "center" },
  clear: { alignItems: "center", justifyContent: "center" },
});
