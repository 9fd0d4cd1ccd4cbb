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
  /** Subscription of the user who wrote the comment. */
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
  /** Sort order of the loaded comments. Missing until comments have loaded. */
  sort?: CommentSort;
  /**
   * Id of the first unfeatured comment that the last poll returned. The next poll requests the comments that are newer.
   * The id doesn't change when the user posts a comment. Otherwise, the next poll would miss other users' comments that
   * were posted shortly before.
   */
  firstUnfeaturedId?: number;
  /** All comments have been loaded. */
  isAtEnd?: boolean;
  /**
   * Number of changes by the user, such as liking a comment or loading more comments. If it has changed while a poll
   * was pending, the poll's response is outdated and ignored.
   */
  revision: number;
}
