import type { StoryComment } from "../../../data/records/comment";
import type { Failure, Success } from "../../../data/store";
import { request, type Ended } from "../../../data/store/request";
import { withChanged } from "./conversation";
import { changeConversation } from "./heldConversation";
import type { useUnderWay } from "./useUnderWay";

type Answered = Pick<Success, "message"> & { data: StoryComment };
type Refused = Pick<Failure, "message">;

/** What the screen does when something has arrived, or was refused. */
export interface CommentCallbacks {
  /** A comment or a reply was written or changed. */
  onCommentReplySuccess?(answer: Answered): void;
  onCommentReplyLikeSuccess?(answer: Answered): void;
  onDeleteCommentSuccess?(answer: Answered & { isComment: boolean }): void;
  onDeleteCommentError?(failure: Refused): void;
  onReportCommentSuccess?(answer: Answered & { isReport: boolean }): void;
  onReportCommentError?(failure: Refused): void;
  onFeaturedCommentSuccess?(answer: Answered & { isFeatured: boolean }): void;
  onFeaturedCommentError?(failure: Refused): void;
}

/** What is left of a deleted comment, beside the answers to it. */
const tombstone: Partial<StoryComment> = {
  is_deleted: true,
  comments: null,
  is_liked: null,
  user_id: null,
  user_name: null,
  avatar_url: null,
  created_at: null,
  updated_at: null,
};

interface Action {
  /** While it is under way it isn't begun again. */
  name: string;
  comment: StoryComment;
  ask: () => Promise<Ended<StoryComment>>;
  change: (answer: StoryComment) => Partial<StoryComment>;
  onSuccess?: (answer: Answered) => void;
  onError?: (failure: Refused) => void;
}

/** What readers do with comments and replies, which change once the service has taken it. Each tells whether it has. */
export function commentActions(
  storyId: string,
  once: ReturnType<typeof useUnderWay>["once"],
  callbacks: CommentCallbacks,
) {
  const act = ({ name, comment, ask, change, onSuccess, onError }: Action) =>
    once(name, async () => {
      const { success, failure } = await ask();
      if (failure) onError?.(failure);
      if (!success) return false;
      const { data } = success.data;
      changeConversation(storyId, (held) => held && withChanged(held, comment.id, change(data)));
      onSuccess?.({ message: success.message, data });
      return true;
    });
  const call = { filter: storyId, dontUpdateReducer: true };

  return {
    onLike: (comment: StoryComment) =>
      act({
        name: `like ${comment.id}`,
        comment,
        // The service switches to and fro by itself.
        ask: () => request("UPDATE_LIKE_STORY_COMMENT_API", { ...call, request: { params: { id: comment.id } } }),
        change: ({ liked_count }) => ({ is_liked: !comment.is_liked, liked_count }),
        onSuccess: callbacks.onCommentReplyLikeSuccess,
      }),

    onDelete: (comment: StoryComment) =>
      act({
        name: "delete",
        comment,
        ask: () => request("DELETE_STORY_COMMENT_OR_REPLY_API", { ...call, request: { params: { id: comment.id } } }),
        change: () => tombstone,
        onSuccess: (answer) => callbacks.onDeleteCommentSuccess?.({ ...answer, isComment: !comment.parent_id }),
        onError: callbacks.onDeleteCommentError,
      }),

    /** Without a reason it is a report too; `isReport` false takes it back. */
    onReport: (comment: StoryComment, isReport: boolean, reportType: number | null = null) =>
      act({
        name: "report",
        comment,
        ask: () =>
          request("POST_REPORT_STORY_COMMENT_API", {
            ...call,
            request: { payload: { comment_id: comment.id, report_type: reportType, is_reported: isReport } },
          }),
        change: () => ({ is_reported: isReport }),
        onSuccess: (answer) => callbacks.onReportCommentSuccess?.({ ...answer, isReport }),
        onError: callbacks.onReportCommentError,
      }),

    onFeature: (comment: StoryComment, isFeatured: boolean) =>
      act({
        name: "feature",
        comment,
        ask: () =>
          request("UPDATE_STORY_COMMENT_AS_FEATURED_API", {
            ...call,
            request: { params: { id: comment.id }, payload: { is_featured: isFeatured } },
          }),
        change: () => ({ is_featured: isFeatured }),
        onSuccess: (answer) => callbacks.onFeaturedCommentSuccess?.({ ...answer, isFeatured }),
        onError: callbacks.onFeaturedCommentError,
      }),
  };
}
