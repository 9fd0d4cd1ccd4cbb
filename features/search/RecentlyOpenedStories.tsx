import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { Title } from "../../components/Title";
import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import { getStoryHeading } from "../../data/utilities/stories";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import type { RecentlyOpenedStory } from "./useRecentlySearchedStoriesHook";

interface RecentStoryCardProps {
  story: RecentlyOpenedStory;
  onRecentCardPress: () => void;
  /** Removes this story from the list. */
  onClear: () => void;
  noBorder?: boolean;
}

function RecentStoryCard({ story, onRecentCardPress, onClear, noBorder }: RecentStoryCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  const heading = getStoryHeading({ story });
  return (
    <View style={[styles.row, !noBorder && { borderBottomWidth: 1, borderBottomColor: colors.border }]}>
      <PressableOpacity
        accessibilityLabel={t("search:openRecent", { headline: heading })}
        accessibilityHint={t("search:openRecentHint")}
        onPress={onRecentCardPress}
        style={[styles.heading, { minHeight: minTouchSize, paddingVertical: space.md }]}
      >
        <Text variant="regular.text">{heading}</Text>
      </PressableOpacity>
      <PressableOpacity
        accessibilityLabel={t("search:clearOne")}
        accessibilityHint={t("search:clearOneHint", { headline: heading })}
        onPress={onClear}
        style={[styles.clear, { width: minTouchSize, minHeight: minTouchSize }]}
      >
        {GetIcon("x|Feather", colors.NEUTRAL.neutral11, 20)}
      </PressableOpacity>
    </View>
  );
}

interface RecentlyOpenedStoriesProps {
  recentStories: readonly RecentlyOpenedStory[];
  onPress: (story: RecentlyOpenedStory) => void;
  onRemoveStory: (story: RecentlyOpenedStory) => void;
  onClearAll: () => void;
}

/** Lists stories that were opened from earlier searches. */
export function RecentlyOpenedStories({
  recentStories,
  onPress,
  onRemoveStory,
  onClearAll,
}: RecentlyOpenedStoriesProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  if (!recentStories.length) return null;
  return (
    <View style={{ paddingHorizontal: space.lg, paddingTop: space.xl }}>
      <View style={[styles.header, { gap: space.md }]}>
        <Title value="Recent Search" smallFont />
        <PressableOpacity
          accessibilityHint={t("search:clearAllHint")}
          onPress={onClearAll}
          style={[
            styles.clearAll,
            {
              minHeight: minTouchSize,
              paddingHorizontal: space.md,
              borderRadius: corner.small,
              borderColor: colors.border,
            },
          ]}
        >
          <Text variant="medium.h8">{t("search:ClearRecent")}</Text>
        </PressableOpacity>
      </View>
      {recentStories.map((story, index) => (
        <RecentStoryCard
          key={story.slug ?? story.id}
          story={story}
          noBorder={index === recentStories.length - 1}
          onRecentCardPress={() => onPress(story)}
          onClear={() => onRemoveStory(story)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  clearAll: { borderWidth: 1, justifyContent: "center" },
  row: { flexDirection: "row" },
  heading: { flex: 1, justifyContent: "center" },
  clear: { alignItems: "center", justifyContent: "center" },
});
