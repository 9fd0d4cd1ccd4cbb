import type { ReadingSummary } from "../../data/records/reader";
import { own } from "../../data/store/fields";
import type { Invitation } from "./invitations";

/** The count at which something was done last; a new one takes its place. */
type Mark = Readonly<Record<string, true>>;

export interface UserSummaryMarks {
  total_story_viewed: Mark;
  /** In tens of episodes. */
  total_podcast_watched: Mark;
  total_paywall_story_viewed: Mark;
  isRatingDone: Mark;
}

const noMarks: UserSummaryMarks = {
  total_story_viewed: {},
  total_podcast_watched: {},
  total_paywall_story_viewed: {},
  isRatingDone: {},
};

/** What the phone kept of them; what can't be read counts as none. */
export function marksIn(stored: string | null): UserSummaryMarks {
  try {
    return { ...noMarks, ...JSON.parse(stored ?? "{}") };
  } catch {
    return noMarks;
  }
}

const whole = (count: unknown) => (typeof count === "number" && count > 0 ? Math.floor(count) : 0);

interface Given {
  summary: ReadingSummary;
  marks: UserSummaryMarks;
  invitation: Invitation | undefined;
  /** iPhones invite nobody to give for a story that was read. */
  isIos: boolean;
}

/** Whether a reader has read or heard enough since the last time to be invited again, and what to remember of it. */
export function judgeReading({ summary, marks, invitation, isIos }: Given) {
  const stories = whole(summary.total_story_viewed);
  const tens = Math.floor(whole(summary.total_podcast_watched) / 10);
  const isNew = (name: keyof UserSummaryMarks, count: number) => count > 0 && !own(marks[name], String(count));

  const hasReadMore = isNew("total_story_viewed", stories);
  const hasHeardMore = isNew("total_podcast_watched", tens);
  const isRatingNoted = !hasReadMore && !summary.user_rated && isNew("isRatingDone", stories);

  const forStories = hasReadMore && !(isIos && invitation === "gift_subscrption_remainder") ? invitation : undefined;
  return {
    marks: {
      ...marks,
      ...(hasReadMore ? { total_story_viewed: { [stories]: true as const } } : {}),
      ...(hasHeardMore ? { total_podcast_watched: { [tens]: true as const } } : {}),
      ...(isRatingNoted ? { isRatingDone: { [stories]: true as const } } : {}),
    },
    isChanged: hasReadMore || hasHeardMore || isRatingNoted,
    forStories,
    invitation: forStories ?? (hasHeardMore ? invitation : undefined),
  };
}
