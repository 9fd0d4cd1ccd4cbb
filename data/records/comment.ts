import type { TimeStamp } from "./story";

/** A comment on a story, or a reply to a comment. */
export interface StoryComment {
  id: number;
  story_id?: string;
  /** Id of the comment to which this comment replies. */
  parent_id?: number | null;
  /** Text of the comment. Missing in deleted comments, and optional with an image. */
  comments?: string | null;
  image_url?: string | null;
  user_id?: number | string | null;
  user_name?: string | null;
  avatar_url?: string | null;
  created_at?: TimeStamp | null;
  updated_at?: TimeStamp | null;
  is_liked?: boolean | null;
  liked_count?: number;
  is_deleted?: boolean;
  /** Reported by the current user. */
  is_reported?: boolean;
  is_featured?: boolean;
  /** Written by an author of the story. */
  is_author?: boolean;
  /** Written by a member of the staff. */
  is_team?: boolean;
  reply_count?: number;
  /** Replies that have been loaded. */
  replies?: readonly StoryComment[];
  subscription_details?: { group_name?: string } | null;
}

export interface StoryCommentPage {
  items: readonly StoryComment[];
  /** Number of comments on all pages. */
  count: number;
}

/** "desc" lists the newest comments first. */
export type CommentSort = "desc" | "asc";

/** Loaded comments of a story. */
export interface Conversation extends StoryCommentPage {
  /** Order in which the comments were requested. Missing until they have loaded. */
  sort?: CommentSort;
  /**
   * Id of the first comment in the last response, ignoring featured comments. The next poll requests newer comments
   * than this one. The user's own new comment doesn't change `head`, because polls would then miss comments that others
   * wrote shortly before.
   */
  head?: number;
  /** All comments have been loaded. */
  isAtEnd?: boolean;
  /**
   * Increases when the user changes a comment, e.g. likes it, or loads more. Responses to polls that were sent before
   * that are ignored.
   */
  revision: number;
}
