import type { TimeStamp } from "./story";

/** The user's record in the member service. */
export interface MemberProfile {
  id?: number | string;
  name?: string;
  email?: string;
  "first-name"?: string;
  "last-name"?: string;
  "phone-number"?: string | null;
  "avatar-url"?: string | null;
  "verification-status"?: string | null;
  verification_status?: string | null;
  "verified-mediums"?: readonly string[];
  "created-at"?: TimeStamp;
  mobile?: string;
  /** Some responses nest the record in this field. */
  member?: MemberProfile;
}

/** Responses contain the user in one of these fields. */
export interface MemberResponse {
  member?: MemberProfile;
  user?: MemberProfile;
}

/** The user's record in the profile backend. */
export interface AxProfile {
  user_id?: number | string;
  email?: string;
  user_name?: string;
  language?: "en" | "hi";
  theme?: string;
  font_size?: string;
  playback?: string;
  featured_stories?: boolean | number;
  is_rated?: number;
  is_subscribed?: boolean | number;
  subscription_id?: number | string;
  student_identify_id?: string;
  subscription_details?: { end_timestamp?: TimeStamp } & Readonly<Record<string, unknown>>;
  story_limit_left?: number | string;
  story_max_limit?: number | string;
  shopify_total_order_amount?: number | string;
  is_admin?: boolean | number;
}

export interface ReadingSummary {
  total_story_viewed?: number;
  total_podcast_watched?: number;
  /** Set once the user has rated the app. */
  user_rated?: unknown;
}
