import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Text } from "../../../components/text/Text";
import { formatLiveBlogDate } from "../../../data/utilities/dates";
import { shareUrl } from "../../../data/utilities/shareUrl";
import { getStoryHeading } from "../../../data/utilities/stories";
import { useTranslation } from "../../../i18n/useTranslation";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { StoryCard, type StoryCardProps } from "../elements/StoryCard";

/** Shows an entry of a live blog and its time, to the right of the timeline. */
export function LiveCard(props: StoryCardProps) {
  const { card, story } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { typography } = useFontStyleHooks();
  const { space, corner } = useSpacing();
  const { formatedTime, formatedDate, showDate } = formatLiveBlogDate(card["card-added-at"]);
  const { url, summary } = story;

  const handleShare = () =>
    shareUrl({ message: `${url}?cardId=${encodeURIComponent(card.id)}`, title: summary || getStoryHeading({ story }) });
  return (
    <View
      style={[
        styles.timeline,
        { borderLeftColor: colors.border, paddingLeft: space.lg, paddingBottom: space.xl, gap: space.md },
      ]}
    >
      <View style={[styles.dot, { backgroundColor: colors.red }]} />
      {formatedTime ? (
        <View
          style={[
            styles.row,
            styles.timestamp,
            { borderColor: colors.red, borderRadius: corner.small, gap: space.sm, paddingHorizontal: space.sm },
          ]}
        >
          <Text variant="bold.h8">{formatedTime}</Text>
          {showDate ? (
            <>
              <View style={[styles.divider, { backgroundColor: colors.red }]} />
              <Text variant="regular.note">{formatedDate}</Text>
            </>
          ) : null}
        </View>
      ) : null}
      <StoryCard {...props} />
      {url ? (
        <PressableOpacity
          accessibilityLabel={t("story:share")}
          onPress={handleShare}
          hitSlop={12}
          style={[styles.row, styles.share, { gap: space.sm }]}
        >
          {GetIcon("share|FontAwesome", colors.NEUTRAL.neutral11, { exact: typography.regular.h6.fontSize })}
          <Text variant="regular.h8" tone="quiet">
            {t("story:share")}
          </Text>
        </PressableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  timeline: { borderLeftWidth: 3 },
  dot: { position: "absolute", left: -7, top: 6, width: 11, height: 11, borderRadius: 6 },
  row: { flexDirection: "row", alignItems: "center" },
  timestamp: { alignSelf: "flex-start", borderWidth: 1, paddingVertical: 2 },
  divider: { width: StyleSheet.hairlineWidth, alignSelf: "stretch" },
  share: { alignSelf: "flex-start" },
});
