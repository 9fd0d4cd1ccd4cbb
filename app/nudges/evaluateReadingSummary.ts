import type { ReadingSummary } from "../../data/records/user";
import { getField } from "../../data/store/plainObject";
import type { NudgeType } from "./nudges";

/** The count at which something was done last; a new one takes its place. */
type Mark = Readonly<Record<string, true>>;

export interface UserSummaryMarks {
  total_story_viewed: Mark;
  /** In tens of episodes. */
  total_podcast_watched: Mark;
  total_paywall_story_viewed: Mark;
  isRatingDone: Mark;
}

const emptyMarks: UserSummaryMarks = {
  total_story_viewed: {},
  total_podcast_watched: {},
  total_paywall_story_viewed: {},
  isRatingDone: {},
};

/** What the phone kept of them; what can't be read counts as none. */
export function parseMarks(stored: string | null): UserSummaryMarks {
  try {
    return { ...emptyMarks, ...JSON.parse(stored ?? "{}") };
  } catch {
    return emptyMarks;
  }
}

const toCount = (count: unknown) => (typeof count === "number" && count > 0 ? Math.floor(count) : 0);

interface ReadingSummaryInput {
  summary: ReadingSummary;
  marks: UserSummaryMarks;
  nudgeType: NudgeType | undefined;
  /** iPhones invite nobody to give for a story that was read. */
  isIos: boolean;
}

/** Whether a reader has read or heard enough since the last time to be invited again, and what to remember of it. */
export function evaluateReadingSummary({ summary, marks, nudgeType, isIos }: ReadingSummaryInput) {
  const stories = toCount(summary.total_story_viewed);
  const tens = Math.floor(toCount(summary.total_podcast_watched) / 10);
  const isNew = (name: keyof UserSummaryMarks, count: number) => count > 0 && !getField(marks[name], String(count));

  const hasReadMore = isNew("total_story_viewed", stories);
  const hasHeardMore = isNew("total_podcast_watched", tens);
  const isRatingNoted = !hasReadMore && !summary.user_rated && isNew("isRatingDone", stories);

  const forStories = hasReadMore && !(isIos && nudgeType === "gift_subscrption_remainder") ? nudgeType : undefined;
  return {
    marks: {
      ...marks,
      ...(hasReadMore ? { total_story_viewed: { [stories]: true as const } } : {}),
      ...(hasHeardMore ? { total_podcast_watched: { [tens]: true as const } } : {}),
      ...(isRatingNoted ? { isRatingDone: { [stories]: true as const } } : {}),
    },
    isChanged: hasReadMore || hasHeardMore || isRatingNoted,
    forStories,
    nudgeType: forStories ?? (hasHeardMore ? nudgeType : undefined),
  };
}
