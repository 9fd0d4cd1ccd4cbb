import type { ReadingSummary } from "../../data/records/user";
import { getField } from "../../data/store/plainObject";
import type { NudgeType } from "./nudges";

/** The count at which a nudge was last shown, stored as the object's only key: `{ 12: true }`. */
type ShownCount = Readonly<Record<string, true>>;

export interface UserSummaryMarks {
  total_story_viewed: ShownCount;
  /** In units of ten episodes. */
  total_podcast_watched: ShownCount;
  total_paywall_story_viewed: ShownCount;
  /** The number of stories at which a rating request was last due. Only recorded: the app doesn't show one. */
  isRatingDone: ShownCount;
}

const emptyMarks: UserSummaryMarks = {
  total_story_viewed: {},
  total_podcast_watched: {},
  total_paywall_story_viewed: {},
  isRatingDone: {},
};

export function parseMarks(storedJson: string | null): UserSummaryMarks {
  try {
    return { ...emptyMarks, ...JSON.parse(storedJson ?? "{}") };
  } catch {
    return emptyMarks;
  }
}

const toCount = (count: unknown) => (typeof count === "number" && count > 0 ? Math.floor(count) : 0);

interface ReadingSummaryInput {
  summary: ReadingSummary;
  marks: UserSummaryMarks;
  nudgeType: NudgeType | undefined;
  /** On iOS, reading a story never triggers the gift nudge. */
  isIos: boolean;
}

/**
 * Decides whether the user has read or listened enough since the last nudge for another one, and returns the updated
 * marks.
 */
export function evaluateReadingSummary({ summary, marks, nudgeType, isIos }: ReadingSummaryInput) {
  const stories = toCount(summary.total_story_viewed);
  const tensOfEpisodes = Math.floor(toCount(summary.total_podcast_watched) / 10);
  const isNewCount = (name: keyof UserSummaryMarks, count: number) =>
    count > 0 && !getField(marks[name], String(count));

  const hasReadMore = isNewCount("total_story_viewed", stories);
  const hasListenedMore = isNewCount("total_podcast_watched", tensOfEpisodes);
  const shouldMarkRating = !hasReadMore && !summary.user_rated && isNewCount("isRatingDone", stories);

  const storyNudgeType = hasReadMore && !(isIos && nudgeType === "gift_subscrption_remainder") ? nudgeType : undefined;
  return {
    marks: {
      ...marks,
      ...(hasReadMore ? { total_story_viewed: { [stories]: true as const } } : {}),
      ...(hasListenedMore ? { total_podcast_watched: { [tensOfEpisodes]: true as const } } : {}),
      ...(shouldMarkRating ? { isRatingDone: { [stories]: true as const } } : {}),
    },
    hasNewMarks: hasReadMore || hasListenedMore || shouldMarkRating,
    storyNudgeType,
    nudgeType: storyNudgeType ?? (hasListenedMore ? nudgeType : undefined),
  };
}
