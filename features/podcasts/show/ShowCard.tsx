import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { HtmlText } from "../../../components/html/HtmlText";
import { useHtmlLook } from "../../../components/html/useHtmlLook";
import { GetIcon } from "../../../components/icons/GetIcon";
import { PodcastCover } from "../../../components/podcast/PodcastCover";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import type { PodcastShow } from "../../../data/records/podcast";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTextLevels } from "../../../theme/useTextLevels";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const SHORT = 130;

/** The beginning of a text with markup, without half a tag or half a letter at its end. */
const beginningOf = (summary: string) => `${summary.slice(0, SHORT).replace(/<[^>]*$|&[^;\s]*$/, "")}…`;

interface ControlProps {
  icon: string;
  text: string;
  label: string;
  hint: string;
  onPress: () => void;
}

function Control({ icon, text, label, hint, onPress }: ControlProps) {
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  return (
    <Press
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={onPress}
      style={[
        styles.control,
        { minHeight: touch, gap: space.near, borderRadius: corner.card, borderColor: colors.NEUTRAL.neutral8 },
      ]}
    >
      {GetIcon(icon, colors.NEUTRAL.neutral12, 18)}
      <Text set="medium.note">{text}</Text>
    </Press>
  );
}

interface ShowCardProps {
  show: Partial<PodcastShow>;
  onToggeleFollow: () => void;
  onSharePodcast: () => void;
  onToggeleInvite: () => void;
}

/** The head of a show's page. */
export function ShowCard({ show, onToggeleFollow, onSharePodcast, onToggeleInvite }: ShowCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { space, touch } = useRhythm();
  const { note } = useTextLevels();
  const look = useHtmlLook({ text: note });
  const [isWhole, setIsWhole] = useState(false);
  const { title, summary = "", cover, is_followed: isFollowing } = show;
  const isLong = summary.length >= SHORT;

  return (
    <View style={{ gap: space.edge }}>
      <View style={[styles.row, { gap: space.edge }]}>
        <PodcastCover url={cover} size={wp(isLandscape ? 20 : 31)} />
        <View style={[styles.words, { gap: space.near }]}>
          <Text accessibilityRole="header" aria-level={1} set="semiBold.headline">
            {title}
          </Text>
          <HtmlText
            html={isLong && !isWhole ? beginningOf(summary) : summary}
            look={look}
            onLinkPress={(url) => void onOpenUrl({ url })}
          />
          {isLong ? (
            <Press
              accessibilityLabel={t(isWhole ? "podcast:lessOfShow" : "podcast:moreOfShow")}
              accessibilityHint={isWhole ? t("podcast:lessOfShowHint") : undefined}
              onPress={() => setIsWhole(!isWhole)}
              style={[styles.more, { minHeight: touch }]}
            >
              <Text set="medium.note" tone="accent" style={styles.link}>
                {t(isWhole ? "podcast:showLess" : "podcast:showMore")}
              </Text>
            </Press>
          ) : null}
        </View>
      </View>
      <View style={[styles.controls, { gap: space.near, paddingBottom: space.edge, borderBottomColor: colors.border }]}>
        <Control
          icon={isFollowing ? "bell-ring-outline|MaterialCommunityIcons" : "bell|Feather"}
          text={t(isFollowing ? "podcast:following" : "podcast:follow")}
          label={t(isFollowing ? "podcast:unfollowLabel" : "podcast:followLabel")}
          hint={t(isFollowing ? "podcast:unfollowHint" : "podcast:followHint")}
          onPress={onToggeleFollow}
        />
        <Control
          icon="share-alternative|Entypo"
          text={t("podcast:share")}
          label={t("podcast:shareShow")}
          hint={t("podcast:shareShowHint")}
          onPress={onSharePodcast}
        />
        <Control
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
  words: { flex: 1 },
  more: { alignSelf: "flex-start", justifyContent: "center" },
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
