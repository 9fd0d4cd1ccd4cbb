import type { TimeStamp } from "./story";

/** A comment under a story, or a reply to one. Both share one row of ids. */
export interface StoryComment {
  id: number;
  story_id?: string;
  /** Of a reply: the comment that it belongs to. */
  parent_id?: number | null;
  /** Nothing where a picture says it all, and of a deleted comment. */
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
  /** By the reader who asks. */
  is_reported?: boolean;
  is_featured?: boolean;
  /** Written by an author of the story. */
  is_author?: boolean;
  /** Written by somebody who works for the outlet. */
  is_team?: boolean;
  reply_count?: number;
  /** Those that have been asked for. */
  replies?: readonly StoryComment[];
  subscription_details?: { group_name?: string } | null;
}

export interface StoryCommentPage {
  items: readonly StoryComment[];
  /** All that fit, whatever the page. */
  count: number;
}

/** The newest or the oldest first. */
export type CommentSort = "desc" | "asc";

/** What the app holds of a story's comments. */
export interface Conversation extends StoryCommentPage {
  /** The order in which it was asked for; absent while nothing has arrived. */
  sort?: CommentSort;
  /**
   * The first comment that isn't featured, as the service last told it: one's own may stand above others that are still
   * to come.
   */
  head?: number;
  /** There is nothing further down. */
  isAtEnd?: boolean;
  /** Counts what has been done to it other than by looking for news. */
  changes: number;
}
