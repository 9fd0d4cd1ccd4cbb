import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { ActivityIndicator } from "../../../components/ActivityIndicator";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { Text } from "../../../components/text/Text";
import type { StoryComment } from "../../../data/records/comment";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { CommentItem, type CurrentUser } from "./CommentItem";
import type { CommentOption } from "./commentDetails";

export interface ThreadActions {
  onLike: (comment: StoryComment) => void;
  onReply: (comment: StoryComment) => void;
  onSelectOption: (option: CommentOption, comment: StoryComment, topLevelComment: StoryComment) => void;
  /** Called when the user must log in before `action`. Opens the login. */
  onLogin: (action: "like" | "reply") => void;
  onViewReplies: (comment: StoryComment) => void;
}

interface CommentRowProps {
  comment: StoryComment;
  user: CurrentUser;
  actions: ThreadActions;
  /** True if the replies are visible. */
  isExpanded: boolean;
  isLoadingReplies: boolean;
  /** Ids of all comments and replies with a pending like. */
  commentIdsWithPendingLike: ReadonlySet<number>;
  /** Input for a reply. Only set if the user is replying in this thread. */
  replyInput: ReactNode;
  /** Id of the comment or reply that the user is replying to. */
  commentToReply: number | null;
}

/** Shows a comment with its replies. */
export function CommentRow({
  comment: topLevelComment,
  user,
  actions,
  isExpanded,
  isLoadingReplies,
  commentIdsWithPendingLike,
  replyInput,
  commentToReply,
}: CommentRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();

  const visibleReplies = isExpanded ? (topLevelComment.replies ?? []) : [];
  const hiddenReplyCount =
    Math.max(topLevelComment.reply_count ?? 0, topLevelComment.replies?.length ?? 0) - visibleReplies.length;
  const viewRepliesText = t("comments:viewReplies", { n: hiddenReplyCount });

  const renderComment = (comment: StoryComment) => (
    <View key={comment.id} style={{ gap: space.sm }}>
      <CommentItem
        {...user}
        comment={comment}
        isLiking={commentIdsWithPendingLike.has(comment.id)}
        onLike={() => actions.onLike(comment)}
        onReply={() => actions.onReply(comment)}
        onSelectTooltipOption={(menuOption) => actions.onSelectOption(menuOption, comment, topLevelComment)}
        onLogin={actions.onLogin}
      />
      {commentToReply === comment.id ? <View style={{ marginBottom: space.md }}>{replyInput}</View> : null}
    </View>
  );

  return (
    <View style={{ paddingTop: space.lg, paddingBottom: space.sm, borderBottomWidth: 1, borderColor: colors.border }}>
      {renderComment(topLevelComment)}
      {visibleReplies.length || hiddenReplyCount > 0 ? (
        <View style={[styles.replies, { gap: space.md, borderColor: colors.NEUTRAL.neutral5 }]}>
          {visibleReplies.map(renderComment)}
          {hiddenReplyCount > 0 ? (
            <PressableOpacity
              accessibilityLabel={viewRepliesText}
              accessibilityHint={t("comments:viewRepliesHint")}
              aria-busy={isLoadingReplies}
              onPress={() => actions.onViewReplies(topLevelComment)}
              style={[styles.repliesButton, { minHeight: minTouchSize }]}
            >
              {isLoadingReplies ? (
                <ActivityIndicator />
              ) : (
                <Text variant="medium.h8" tone="accent">
                  {viewRepliesText}
                </Text>
              )}
            </PressableOpacity>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  replies: { marginLeft: 18, paddingLeft: 18, borderLeftWidth: 2 },
  repliesButton: { alignItems: "flex-start", justifyContent: "center" },
});
