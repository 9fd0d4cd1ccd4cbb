import type { ReadingSummary } from "../../data/records/user";
import { getField } from "../../data/store/plainObject";
import type { NudgeType } from "./nudges";

/** A number, stored as the only key of an object: `{ 12: true }` means 12 stories when the last nudge was due. */
type CountAtLastNudge = Readonly<Record<string, true>>;

/** Marks how many stories the user had read, and how many episodes played, when the last nudge was due. */
export interface UserSummaryMarks {
  total_story_viewed: CountAtLastNudge;
  /** Counts episodes in tens: `{ 3: true }` means 30 episodes. */
  total_podcast_watched: CountAtLastNudge;
  /** Always empty: paywalled stories don't trigger a nudge. */
  total_paywall_story_viewed: CountAtLastNudge;
  /**
   * Despite its name, the number of stories that the user had read when the app could last have asked for a rating. The
   * app only saves this number. It never asks.
   */
  isRatingDone: CountAtLastNudge;
}

const countsBeforeFirstNudge: UserSummaryMarks = {
  total_story_viewed: {},
  total_podcast_watched: {},
  total_paywall_story_viewed: {},
  isRatingDone: {},
};

export function parseCountsAtLastNudge(storedJson: string | null): UserSummaryMarks {
  try {
    return { ...countsBeforeFirstNudge, ...JSON.parse(storedJson ?? "{}") };
  } catch {
    return countsBeforeFirstNudge;
  }
}

const toCount = (count: unknown) => (typeof count === "number" && count > 0 ? Math.floor(count) : 0);

interface ReadingSummaryInput {
  summary: ReadingSummary;
  countsAtLastNudge: UserSummaryMarks;
  nudgeType: NudgeType | undefined;
  /** On iOS, reading a story never triggers the gift nudge. */
  isIos: boolean;
}

/**
 * Returns the nudge to show (a sheet that suggests a subscription), if any, and the updated counts. A nudge is due when
 * the user has read another story, or listened to ten more episodes, since the last nudge.
 */
export function evaluateReadingSummary({ summary, countsAtLastNudge, nudgeType, isIos }: ReadingSummaryInput) {
  const storyCount = toCount(summary.total_story_viewed);
  const tensOfEpisodes = Math.floor(toCount(summary.total_podcast_watched) / 10);
  const differsFromLastNudge = (name: keyof UserSummaryMarks, count: number) =>
    count > 0 && !getField(countsAtLastNudge[name], String(count));

  const hasReadStorySinceNudge = differsFromLastNudge("total_story_viewed", storyCount);
  const hasPlayedEpisodesSinceNudge = differsFromLastNudge("total_podcast_watched", tensOfEpisodes);
  const isRatingPromptDue =
    !hasReadStorySinceNudge && !summary.user_rated && differsFromLastNudge("isRatingDone", storyCount);

  const nudgeTypeAfterStory =
    hasReadStorySinceNudge && !(isIos && nudgeType === "gift_subscrption_remainder") ? nudgeType : undefined;
  return {
    countsAtLastNudge: {
      ...countsAtLastNudge,
      ...(hasReadStorySinceNudge ? { total_story_viewed: { [storyCount]: true as const } } : {}),
      ...(hasPlayedEpisodesSinceNudge ? { total_podcast_watched: { [tensOfEpisodes]: true as const } } : {}),
      ...(isRatingPromptDue ? { isRatingDone: { [storyCount]: true as const } } : {}),
    },
    shouldSaveCounts: hasReadStorySinceNudge || hasPlayedEpisodesSinceNudge || isRatingPromptDue,
    /** The nudge to show if the user has read another story. Undefined if the user has only played episodes. */
    nudgeTypeAfterStory,
    nudgeType: nudgeTypeAfterStory ?? (hasPlayedEpisodesSinceNudge ? nudgeType : undefined),
  };
}
