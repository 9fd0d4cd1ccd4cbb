import type { UserActivity } from "../../data/records/user";
import { getField } from "../../data/store/plainObject";
import type { NudgeType } from "./nudges";

/** Count that is saved as the only key of an object. For example, `{ 12: true }` stands for 12. */
type CountAsKey = Readonly<Record<string, true>>;

/** Numbers of stories and episodes when a nudge was last due. A nudge is a sheet that suggests a subscription. */
export interface UserSummaryMarks {
  /** Number of read stories. */
  total_story_viewed: CountAsKey;
  /** Number of played episodes, counted in full tens: `{ 3: true }` stands for 30 to 39. */
  total_podcast_watched: CountAsKey;
  /** Always empty, because stories behind the paywall don't trigger a nudge. */
  total_paywall_story_viewed: CountAsKey;
  /** Number of read stories when the user was last due to rate the app. Only saved: it triggers no prompt. */
  isRatingDone: CountAsKey;
}

const emptyCounts: UserSummaryMarks = {
  total_story_viewed: {},
  total_podcast_watched: {},
  total_paywall_story_viewed: {},
  isRatingDone: {},
};

/** Parses the saved story and episode counts. If they are missing or invalid, returns empty counts. */
export function parseCountsAtLastNudge(storedJson: string | null): UserSummaryMarks {
  try {
    return { ...emptyCounts, ...JSON.parse(storedJson ?? "{}") };
  } catch {
    return emptyCounts;
  }
}

const toCount = (count: unknown) => (typeof count === "number" && count > 0 ? Math.floor(count) : 0);

interface DueNudgeInput {
  summary: UserActivity;
  countsAtLastNudge: UserSummaryMarks;
  nudgeType: NudgeType | undefined;
  /** On iOS, reading a story never triggers the nudge that suggests a gift subscription. */
  isIos: boolean;
}

/**
 * Returns the nudge that is now due, if any, and the updated counts. A nudge is due if the user has read a story since
 * the last one, or if the number of played episodes has reached the next multiple of ten.
 */
export function findDueNudge({ summary, countsAtLastNudge, nudgeType, isIos }: DueNudgeInput) {
  const storyCount = toCount(summary.total_story_viewed);
  const episodeCountInTens = Math.floor(toCount(summary.total_podcast_watched) / 10);
  const hasCountChanged = (name: keyof UserSummaryMarks, count: number) =>
    count > 0 && !getField(countsAtLastNudge[name], String(count));

  const hasReadMoreStories = hasCountChanged("total_story_viewed", storyCount);
  const hasReachedNextTenEpisodes = hasCountChanged("total_podcast_watched", episodeCountInTens);
  const isRatingPromptDue = !hasReadMoreStories && !summary.user_rated && hasCountChanged("isRatingDone", storyCount);

  const nudgeTriggeredByStories =
    hasReadMoreStories && !(isIos && nudgeType === "gift_subscrption_remainder") ? nudgeType : undefined;
  return {
    countsAtLastNudge: {
      ...countsAtLastNudge,
      ...(hasReadMoreStories ? { total_story_viewed: { [storyCount]: true as const } } : {}),
      ...(hasReachedNextTenEpisodes ? { total_podcast_watched: { [episodeCountInTens]: true as const } } : {}),
      ...(isRatingPromptDue ? { isRatingDone: { [storyCount]: true as const } } : {}),
    },
    shouldSaveCounts: hasReadMoreStories || hasReachedNextTenEpisodes || isRatingPromptDue,
    /** Type of the nudge if it is due because the user has read a story since the last one. */
    nudgeTriggeredByStories,
    nudgeType: nudgeTriggeredByStories ?? (hasReachedNextTenEpisodes ? nudgeType : undefined),
  };
}
