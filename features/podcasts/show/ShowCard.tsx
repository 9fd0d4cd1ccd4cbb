import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { HtmlOrText } from "../../../components/html/HtmlOrText";
import { useHtmlStyles } from "../../../components/html/useHtmlStyles";
import { GetIcon } from "../../../components/icons/GetIcon";
import { PodcastCover } from "../../../components/podcast/PodcastCover";
import { Text } from "../../../components/text/Text";
import type { PodcastShow } from "../../../data/records/podcast";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { useTranslation } from "../../../i18n/useTranslation";
import { useFontSizesByRole } from "../../../theme/useFontSizesByRole";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const MAX_SUMMARY_LENGTH = 130;

/** Shortens HTML without cutting a tag or an entity in half. */
const truncateSummary = (summary: string) =>
  `${summary.slice(0, MAX_SUMMARY_LENGTH).replace(/<[^>]*$|&[^;\s]*$/, "")}…`;

interface ActionButtonProps {
  icon: string;
  text: string;
  label: string;
  hint: string;
  onPress: () => void;
}

function ActionButton({ icon, text, label, hint, onPress }: ActionButtonProps) {
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={onPress}
      style={[
        styles.control,
        { minHeight: minTouchSize, gap: space.sm, borderRadius: corner.card, borderColor: colors.NEUTRAL.neutral8 },
      ]}
    >
      {GetIcon(icon, colors.NEUTRAL.neutral12, 18)}
      <Text variant="medium.note">{text}</Text>
    </PressableOpacity>
  );
}

interface PodcastShowCardProps {
  show: Partial<PodcastShow>;
  /** Follows the show, or asks whether to unfollow it. Opens the login for guests. */
  onToggeleFollow: () => void;
  onSharePodcast: () => void;
  /** Opens the modal for inviting a friend to the show, or the login for guests. */
  onToggeleInvite: () => void;
}

/** Header of a podcast show's page: its cover, title and summary, and buttons to follow, share and invite. */
export function ShowCard({ show, onToggeleFollow, onSharePodcast, onToggeleInvite }: PodcastShowCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, minTouchSize } = useSpacing();
  const { note } = useFontSizesByRole();
  const htmlStyles = useHtmlStyles({ text: note });
  const [isExpanded, setIsExpanded] = useState(false);
  const { title, summary = "", cover, is_followed: isFollowing } = show;
  const isLong = summary.length >= MAX_SUMMARY_LENGTH;

  return (
    <View style={{ gap: space.lg }}>
      <View style={[styles.row, { gap: space.lg }]}>
        <PodcastCover url={cover} size={wp(isLandscape ? 20 : 31)} />
        <View style={[styles.textColumn, { gap: space.sm }]}>
          <Text accessibilityRole="header" aria-level={1} variant="semiBold.headline">
            {title}
          </Text>
          <HtmlOrText
            html={isLong && !isExpanded ? truncateSummary(summary) : summary}
            htmlStyles={htmlStyles}
            onLinkPress={(url) => void onOpenUrl({ url })}
          />
          {isLong ? (
            <PressableOpacity
              accessibilityLabel={t(isExpanded ? "podcast:lessOfShow" : "podcast:moreOfShow")}
              accessibilityHint={isExpanded ? t("podcast:lessOfShowHint") : undefined}
              onPress={() => setIsExpanded(!isExpanded)}
              style={[styles.expandButton, { minHeight: minTouchSize }]}
            >
              <Text variant="medium.note" tone="accent" style={styles.link}>
                {t(isExpanded ? "podcast:showLess" : "podcast:showMore")}
              </Text>
            </PressableOpacity>
          ) : null}
        </View>
      </View>
      <View style={[styles.controls, { gap: space.sm, paddingBottom: space.lg, borderBottomColor: colors.border }]}>
        <ActionButton
          icon={isFollowing ? "bell-ring-outline|MaterialCommunityIcons" : "bell|Feather"}
          text={t(isFollowing ? "podcast:following" : "podcast:follow")}
          label={t(isFollowing ? "podcast:unfollowLabel" : "podcast:followLabel")}
          hint={t(isFollowing ? "podcast:unfollowHint" : "podcast:followHint")}
          onPress={onToggeleFollow}
        />
        <ActionButton
          icon="share-alternative|Entypo"
          text={t("podcast:share")}
          label={t("podcast:shareShow")}
          hint={t("podcast:shareShowHint")}
          onPress={onSharePodcast}
        />
        <ActionButton
          icon="user-plus|Feather"
          text={t("podcast:invite")}
          label={t("podcast:inviteLabel")}
          hint={t("podcast:inviteHint")}
          onPress={onToggeleInvite}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  textColumn: { flex: 1 },
  expandButton: { alignSelf: "flex-start", justifyContent: "center" },
  link: { textDecorationLine: "underline" },
  controls: { flexDirection: "row", flexWrap: "wrap", borderBottomWidth: 1 },
  control: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    paddingHorizontal: 12,
  },
});
