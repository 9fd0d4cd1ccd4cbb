import type { ReadingSummary } from "../../data/records/user";
import { getField } from "../../data/store/plainObject";
import type { NudgeType } from "./nudges";

/** Count at the last nudge, stored as the only key of an object: `{ 12: true }` means 12 stories. */
type LastNudgeCount = Readonly<Record<string, true>>;

/** Counts of read stories and played episodes at the last nudge. */
export interface UserSummaryMarks {
  total_story_viewed: LastNudgeCount;
  /** Counts episodes in tens: `{ 3: true }` means 30 episodes. */
  total_podcast_watched: LastNudgeCount;
  /** Always empty: paywalled stories don't trigger a nudge. */
  total_paywall_story_viewed: LastNudgeCount;
  /**
   * Despite its name, the number of read stories when a rating prompt was last due. The app never shows this prompt.
   */
  isRatingDone: LastNudgeCount;
}

const emptyCounts: UserSummaryMarks = {
  total_story_viewed: {},
  total_podcast_watched: {},
  total_paywall_story_viewed: {},
  isRatingDone: {},
};

export function parseLastNudgeCounts(storedJson: string | null): UserSummaryMarks {
  try {
    return { ...emptyCounts, ...JSON.parse(storedJson ?? "{}") };
  } catch {
    return emptyCounts;
  }
}

const toCount = (count: unknown) => (typeof count === "number" && count > 0 ? Math.floor(count) : 0);

interface ReadingSummaryInput {
  summary: ReadingSummary;
  lastNudgeCounts: UserSummaryMarks;
  nudgeType: NudgeType | undefined;
  /** On iOS, reading a story never triggers the gift nudge. */
  isIos: boolean;
}

/**
 * Returns the nudge to show, if any, and the updated counts. A nudge is due when the user has read another story, or
 * listened to ten more episodes, since the last nudge.
 */
export function evaluateReadingSummary({ summary, lastNudgeCounts, nudgeType, isIos }: ReadingSummaryInput) {
  const storyCount = toCount(summary.total_story_viewed);
  const tensOfEpisodes = Math.floor(toCount(summary.total_podcast_watched) / 10);
  const isNewCount = (name: keyof UserSummaryMarks, count: number) =>
    count > 0 && !getField(lastNudgeCounts[name], String(count));

  const hasReadMore = isNewCount("total_story_viewed", storyCount);
  const hasListenedMore = isNewCount("total_podcast_watched", tensOfEpisodes);
  const isRatingPromptDue = !hasReadMore && !summary.user_rated && isNewCount("isRatingDone", storyCount);

  const nudgeTypeAfterStory =
    hasReadMore && !(isIos && nudgeType === "gift_subscrption_remainder") ? nudgeType : undefined;
  return {
    lastNudgeCounts: {
      ...lastNudgeCounts,
      ...(hasReadMore ? { total_story_viewed: { [storyCount]: true as const } } : {}),
      ...(hasListenedMore ? { total_podcast_watched: { [tensOfEpisodes]: true as const } } : {}),
      ...(isRatingPromptDue ? { isRatingDone: { [storyCount]: true as const } } : {}),
    },
    hasNewCounts: hasReadMore || hasListenedMore || isRatingPromptDue,
    /** Set only if the nudge is due because of stories, not episodes. */
    nudgeTypeAfterStory,
    nudgeType: nudgeTypeAfterStory ?? (hasListenedMore ? nudgeType : undefined),
  };
}
