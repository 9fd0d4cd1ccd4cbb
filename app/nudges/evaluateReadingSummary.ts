import type { ReadingSummary } from "../../data/records/user";
import { getField } from "../../data/store/plainObject";
import type { NudgeType } from "./nudges";

/** Number of stories or episodes when a nudge was last shown. Stored as the only key of an object: `{ 12: true }`. */
type ShownCount = Readonly<Record<string, true>>;

/** For each kind of activity, the count at which its nudge was last shown. */
export interface UserSummaryMarks {
  total_story_viewed: ShownCount;
  /** In units of ten episodes. */
  total_podcast_watched: ShownCount;
  /** Always empty: paywalled stories don't trigger a nudge. */
  total_paywall_story_viewed: ShownCount;
  /**
   * Number of stories when a request for a rating was last due. Saved on the device, although the app never shows such
   * a request.
   */
  isRatingDone: ShownCount;
}

const emptyCounts: UserSummaryMarks = {
  total_story_viewed: {},
  total_podcast_watched: {},
  total_paywall_story_viewed: {},
  isRatingDone: {},
};

export function parseShownCounts(storedJson: string | null): UserSummaryMarks {
  try {
    return { ...emptyCounts, ...JSON.parse(storedJson ?? "{}") };
  } catch {
    return emptyCounts;
  }
}

const toCount = (count: unknown) => (typeof count === "number" && count > 0 ? Math.floor(count) : 0);

interface ReadingSummaryInput {
  summary: ReadingSummary;
  shownCounts: UserSummaryMarks;
  nudgeType: NudgeType | undefined;
  /** On iOS, reading a story never triggers the gift nudge. */
  isIos: boolean;
}

/**
 * Returns the nudge to show, if any, and the updated counts. A nudge is due when the user has read another story, or
 * listened to ten more episodes, since the last nudge.
 */
export function evaluateReadingSummary({ summary, shownCounts, nudgeType, isIos }: ReadingSummaryInput) {
  const stories = toCount(summary.total_story_viewed);
  const tensOfEpisodes = Math.floor(toCount(summary.total_podcast_watched) / 10);
  const isNewCount = (name: keyof UserSummaryMarks, count: number) =>
    count > 0 && !getField(shownCounts[name], String(count));

  const hasReadMore = isNewCount("total_story_viewed", stories);
  const hasListenedMore = isNewCount("total_podcast_watched", tensOfEpisodes);
  const isRatingDue = !hasReadMore && !summary.user_rated && isNewCount("isRatingDone", stories);

  const storyNudgeType = hasReadMore && !(isIos && nudgeType === "gift_subscrption_remainder") ? nudgeType : undefined;
  return {
    shownCounts: {
      ...shownCounts,
      ...(hasReadMore ? { total_story_viewed: { [stories]: true as const } } : {}),
      ...(hasListenedMore ? { total_podcast_watched: { [tensOfEpisodes]: true as const } } : {}),
      ...(isRatingDue ? { isRatingDone: { [stories]: true as const } } : {}),
    },
    hasNewCounts: hasReadMore || hasListenedMore || isRatingDue,
    /** Set only if the nudge is due because of stories, not episodes. */
    storyNudgeType,
    nudgeType: storyNudgeType ?? (hasListenedMore ? nudgeType : undefined),
  };
}
