import { findDueNudge, parseCountsAtLastNudge } from "./findDueNudge";
import { isNewMonth } from "./useMonthlyTrigger";

const subscribeNudge = "subscription_notification";
const giftNudge = "gift_subscrption_remainder";

test("shows one nudge per number of stories, and one per ten episodes", () => {
  const findNudge = (countsAtLastNudgeJson: string | null, storyCount: number, episodeCount = 0) =>
    findDueNudge({
      summary: { total_story_viewed: storyCount, total_podcast_watched: episodeCount },
      countsAtLastNudge: parseCountsAtLastNudge(countsAtLastNudgeJson),
      nudgeType: subscribeNudge,
      isIos: false,
    });

  const firstResult = findNudge("not JSON", 12, 9);
  expect(firstResult).toMatchObject({ nudgeType: subscribeNudge, nudgeTriggeredByStories: subscribeNudge });
  expect(firstResult.countsAtLastNudge).toEqual({
    total_story_viewed: { 12: true },
    total_podcast_watched: {},
    total_paywall_story_viewed: {},
    isRatingDone: {},
  });

  const secondResult = findNudge(JSON.stringify(firstResult.countsAtLastNudge), 12, 9);
  expect(secondResult.nudgeType).toBeUndefined();
  expect(secondResult.countsAtLastNudge.isRatingDone).toEqual({ 12: true });
  expect(findNudge(JSON.stringify(secondResult.countsAtLastNudge), 12, 9).shouldSaveCounts).toBe(false);

  const resultAfterTenMoreEpisodes = findNudge(JSON.stringify(secondResult.countsAtLastNudge), 12, 19);
  expect(resultAfterTenMoreEpisodes).toMatchObject({ nudgeType: subscribeNudge, nudgeTriggeredByStories: undefined });
  expect(resultAfterTenMoreEpisodes.countsAtLastNudge.total_podcast_watched).toEqual({ 1: true });
  expect(
    findNudge(JSON.stringify(resultAfterTenMoreEpisodes.countsAtLastNudge), 15, 19).countsAtLastNudge
      .total_story_viewed,
  ).toEqual({
    15: true,
  });
  expect(findNudge(null, 0.5).shouldSaveCounts).toBe(false);
});

test("on iOS, shows the gift nudge after episodes, but not after stories", () => {
  const findNudge = (episodeCount: number) =>
    findDueNudge({
      summary: { total_story_viewed: 3, total_podcast_watched: episodeCount },
      countsAtLastNudge: parseCountsAtLastNudge(null),
      nudgeType: giftNudge,
      isIos: true,
    });
  expect(findNudge(0)).toMatchObject({ shouldSaveCounts: true, nudgeType: undefined });
  expect(findNudge(10)).toMatchObject({ nudgeType: giftNudge, nudgeTriggeredByStories: undefined });
});

test("compares months without their year", () => {
  const now = new Date(2027, 0, 5);
  expect(
    [null, "Thu Dec 31 2026", "Fri Jan 01 2027", "Mon Jan 05 2026"].map((lastTriggerDate) =>
      isNewMonth(lastTriggerDate, now),
    ),
  ).toEqual([true, true, false, false]);
});
