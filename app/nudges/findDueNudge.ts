import type { UserActivity } from "../../data/records/user";
import { getField } from "../../data/store/plainObject";
import type { NudgeType } from "./nudges";

/** A number that is saved as the only key of an object. For example, `{ 12: true }` stands for 12. */
type StoredCount = Readonly<Record<string, true>>;

/** Marks how much the user had read and played at the last nudge, which is a sheet that suggests a subscription. */
export interface UserSummaryMarks {
  /** Total number of stories that the user had read by the last nudge. */
  total_story_viewed: StoredCount;
  /** Total number of episodes that the user had played by the last nudge, in tens: `{ 3: true }` stands for 30. */
  total_podcast_watched: StoredCount;
  /** Always empty, because stories behind the paywall don't trigger a nudge. */
  total_paywall_story_viewed: StoredCount;
  /** Not a boolean, but the story count when a request to rate the app was last due. The app doesn't show it yet. */
  isRatingDone: StoredCount;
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
 * Returns the nudge that is now due, if any, and the updated counts. A nudge is due when the user has read a story, or
 * played ten more episodes, since the last nudge.
 */
export function findDueNudge({ summary, countsAtLastNudge, nudgeType, isIos }: DueNudgeInput) {
  const storyCount = toCount(summary.total_story_viewed);
  const episodeCountInTens = Math.floor(toCount(summary.total_podcast_watched) / 10);
  const hasCountChanged = (name: keyof UserSummaryMarks, count: number) =>
    count > 0 && !getField(countsAtLastNudge[name], String(count));

  const hasReadMoreStories = hasCountChanged("total_story_viewed", storyCount);
  const hasPlayedTenMoreEpisodes = hasCountChanged("total_podcast_watched", episodeCountInTens);
  const isRatingPromptDue = !hasReadMoreStories && !summary.user_rated && hasCountChanged("isRatingDone", storyCount);

  const nudgeTriggeredByStories =
    hasReadMoreStories && !(isIos && nudgeType === "gift_subscrption_remainder") ? nudgeType : undefined;
  return {
    countsAtLastNudge: {
      ...countsAtLastNudge,
      ...(hasReadMoreStories ? { total_story_viewed: { [storyCount]: true as const } } : {}),
      ...(hasPlayedTenMoreEpisodes ? { total_podcast_watched: { [episodeCountInTens]: true as const } } : {}),
      ...(isRatingPromptDue ? { isRatingDone: { [storyCount]: true as const } } : {}),
    },
    shouldSaveCounts: hasReadMoreStories || hasPlayedTenMoreEpisodes || isRatingPromptDue,
    /** Type of the nudge if it is due because the user has read a story since the last one. */
    nudgeTriggeredByStories,
    nudgeType: nudgeTriggeredByStories ?? (hasPlayedTenMoreEpisodes ? nudgeType : undefined),
  };
}
