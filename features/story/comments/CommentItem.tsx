import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppImage } from "../../../components/AppImage";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { OptionsMenu } from "../../../components/overlay/OptionsMenu";
import { useRelativeDate } from "../../../components/story/useRelativeDate";
import { Text } from "../../../components/text/Text";
import { hiddenFromTalkBack } from "../../../components/text/hiddenFromTalkBack";
import type { StoryComment } from "../../../data/records/comment";
import type { AxProfile, MemberProfile } from "../../../data/records/user";
import { useTranslation } from "../../../i18n/useTranslation";
import { platformName } from "../../../platform/device/platformName";
import { useFontSizeName } from "../../../theme/useFontSizeName";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { Tags } from "../inserts/Tags";
import { getWriterBadge, getLikeCount, getWriterName, getCommentOptions, type CommentOption } from "./commentDetails";

const optionIcons: Readonly<Record<CommentOption, string>> = {
  edit: "edit-3|Feather",
  delete: "delete|AntDesign",
  report: "flag|Feather",
  reported: "flag|Feather",
  feature: "star|Feather",
  unfeature: "star|Feather",
};

interface AvatarProps {
  firstLetter: string;
  accessibilityHint?: string;
  imageUrl?: string | null;
}

/** Shows the writer's image or the first letter of their name. */
function Avatar({ firstLetter, accessibilityHint, imageUrl }: AvatarProps) {
  const { colors } = useTheme();
  const { minTouchSize } = useSpacing();
  const size = minTouchSize - 6;
  return (
    <View style={[styles.avatar, { width: size, height: size, borderRadius: size, backgroundColor: colors.red }]}>
      {imageUrl ? (
        <AppImage source={imageUrl} style={StyleSheet.absoluteFill} />
      ) : (
        <Text accessibilityHint={accessibilityHint} variant="regular.note" style={{ color: colors.white }}>
          {firstLetter}
        </Text>
      )}
    </View>
  );
}

function DeletedComment() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner } = useSpacing();
  return (
    <View style={[styles.row, { gap: space.md }]}>
      <Avatar firstLetter="A" />
      <View style={[styles.column, { gap: space.sm }]}>
        <Text variant="medium.h9">{t("comments:anonymous")}</Text>
        <View
          style={[
            styles.row,
            styles.verticallyCentred,
            { gap: space.sm, padding: space.md, borderWidth: 1 },
            { borderRadius: corner.card, borderColor: colors.NEUTRAL.neutral6 },
          ]}
        >
          {GetIcon("alert-circle|Feather", colors.NEUTRAL.neutral11, 18)}
          <Text variant="regular.h8" tone="quiet" style={styles.column}>
            {t("comments:deleted")}
          </Text>
        </View>
      </View>
    </View>
  );
}

const RoleBadge = ({ children }: { children: string }) => (
  <View style={styles.role}>
    <Text variant="regular.h9" style={styles.roleText}>
      {children}
    </Text>
  </View>
);

interface ActionButtonProps {
  icon: string;
  color: string;
  label: string;
  hint: string;
  isBusy?: boolean;
  onPress: () => void;
  children: ReactNode;
}

function ActionButton({ icon, color, label, hint, isBusy = false, onPress, children }: ActionButtonProps) {
  const { space, minTouchSize } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityHint={hint}
      aria-busy={isBusy}
      onPress={onPress}
      style={[styles.row, styles.verticallyCentred, { gap: space.xs, minHeight: minTouchSize }, isBusy && styles.busy]}
    >
      {GetIcon(icon, color, 20)}
      <Text variant="regular.h8" tone="quiet">
        {children}
      </Text>
    </PressableOpacity>
  );
}

export interface CurrentUser {
  /** The user's record in the member service. */
  profile: MemberProfile;
  /** The user's record in the profile backend, which is called "AX" in the code. */
  axProfile: AxProfile;
  isLoggedIn: boolean;
}

interface CommentItemProps extends CurrentUser {
  comment: StoryComment;
  /** True while a like or unlike of this comment is pending. */
  isLiking: boolean;
  onLike: () => void;
  onReply: () => void;
  /** Called when the user selects an option in the comment's menu. */
  onSelectTooltipOption: (option: CommentOption) => void;
  /** Called when the user must log in before `action`. Opens the login. */
  onLogin: (action: "like" | "reply") => void;
}

/** A comment that hasn't been deleted. */
function VisibleComment({ comment, isLiking, isLoggedIn, ...remainingProps }: CommentItemProps) {
  const { onLike, onReply, onSelectTooltipOption, onLogin, ...user } = remainingProps;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space, corner, minTouchSize } = useSpacing();
  const nameFontSize = useFontSizeName({ Small: "h10", Regular: "h9", Large: "h7" });
  const relativeTime = useRelativeDate(comment.created_at ?? undefined);

  const writerName = getWriterName(comment, t("comments:nameless", { id: comment.user_id }));
  const subscriptionBadge = getWriterBadge(comment);
  const likeCount = getLikeCount(comment);
  const isSingleTalkBackElement = platformName === "android"; // TalkBack reads the whole comment as one element
  const writerRole = comment.is_author ? t("comments:author") : comment.is_team ? t("comments:team") : "";

  return (
    <View
      accessible={isSingleTalkBackElement}
      role="article"
      accessibilityLabel={[comment.user_name, comment.comments, relativeTime].map((part) => part ?? "").join(" ")}
      style={[styles.row, { gap: space.md }]}
    >
      <View {...hiddenFromTalkBack}>
        <Avatar
          firstLetter={[...writerName][0] ?? ""}
          accessibilityHint={t("comments:initialHint")}
          imageUrl={comment.avatar_url}
        />
      </View>
      <View style={styles.column}>
        <View style={[styles.row, { gap: space.sm }]}>
          <View {...hiddenFromTalkBack} style={[styles.column, { gap: space.xs }]}>
            <View style={[styles.row, styles.verticallyCentred, styles.wrap, { columnGap: space.sm }]}>
              <Text variant={`medium.${nameFontSize}`}>{writerName}</Text>
              {subscriptionBadge ? (
                <AppImage source={subscriptionBadge} contentFit="contain" style={{ width: wp(5), height: wp(5) }} />
              ) : null}
              <Text variant="regular.h9" tone="quiet" style={styles.time}>
                {relativeTime}
              </Text>
            </View>
            {comment.is_featured || writerRole ? (
              <View style={[styles.row, styles.wrap, { gap: space.xs }]}>
                {comment.is_featured ? <Tags tag={t("comments:featured")} bg noPadding /> : null}
                {writerRole ? <RoleBadge>{writerRole}</RoleBadge> : null}
              </View>
            ) : null}
          </View>
          {isLoggedIn ? (
            <View style={{ marginVertical: -12, marginRight: -space.md }}>
              <OptionsMenu
                label={t("comments:menu")}
                hint={t("comments:menuHint")}
                options={getCommentOptions(comment, user).map((key) => ({
                  key,
                  label: t(`comments:${key}`),
                  hint: t("comments:optionHint", { option: t(`comments:${key}`) }),
                  icon: optionIcons[key],
                  isDanger: key === "delete",
                }))}
                onSelect={onSelectTooltipOption}
              >
                {GetIcon("dots-vertical|MaterialCommunityIcons", colors.NEUTRAL.neutral11, 20)}
              </OptionsMenu>
            </View>
          ) : null}
        </View>
        {comment.comments ? (
          <Text {...hiddenFromTalkBack} variant="regular.note" style={{ marginTop: space.sm }}>
            {comment.comments}
          </Text>
        ) : null}
        {comment.image_url ? (
          <AppImage
            source={comment.image_url}
            label={t("story:picture")}
            style={{
              height: wp(50),
              marginTop: space.sm,
              borderRadius: corner.card,
              backgroundColor: colors.NEUTRAL.neutral4,
            }}
          />
        ) : null}
        <View style={[styles.row, { gap: space.lg, minHeight: minTouchSize }]}>
          <ActionButton
            icon="like1|AntDesign"
            color={comment.is_liked ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral11}
            label={t("comments:like")}
            hint={t("comments:likeHint")}
            isBusy={isLiking}
            onPress={() => (isLoggedIn ? onLike() : onLogin("like"))}
          >
            {likeCount === 0
              ? t("comments:like")
              : t(likeCount === 1 ? "comments:oneLike" : "comments:likes", { n: likeCount })}
          </ActionButton>
          <ActionButton
            icon="reply|Entypo"
            color={colors.NEUTRAL.neutral11}
            label={t("comments:reply")}
            hint={t("comments:replyHint")}
            onPress={() => (isLoggedIn ? onReply() : onLogin("reply"))}
          >
            {t("comments:reply")}
          </ActionButton>
        </View>
      </View>
    </View>
  );
}

/** Shows a comment or reply, with the actions that the user may take. */
export const CommentItem = (props: CommentItemProps) =>
  props.comment.is_deleted ? <DeletedComment /> : <VisibleComment {...props} />;

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  column: { flex: 1 },
  verticallyCentred: { alignItems: "center" },
  wrap: { flexWrap: "wrap" },
  avatar: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  time: { marginLeft: "auto" },
  role: { backgroundColor: "#6b6b6b", borderRadius: 3, paddingHorizontal: 6, justifyContent: "center" },
  roleText: { color: "#fff" },
  busy: { opacity: 0.5 },
});
