import { evaluateReadingSummary, parseMarks } from "./evaluateReadingSummary";
import { isNewMonth } from "./useMonthlyTrigger";

const subscribe = "subscription_notification";
const give = "gift_subscrption_remainder";

test("stories and tens of episodes each invite once for a count", () => {
  const judge = (stored: string | null, total_story_viewed: number, total_podcast_watched = 0) =>
    evaluateReadingSummary({
      summary: { total_story_viewed, total_podcast_watched },
      marks: parseMarks(stored),
      nudgeType: subscribe,
      isIos: false,
    });

  const first = judge("not a record", 12, 9);
  expect(first).toMatchObject({ nudgeType: subscribe, forStories: subscribe });
  expect(first.marks).toEqual({
    total_story_viewed: { 12: true },
    total_podcast_watched: {},
    total_paywall_story_viewed: {},
    isRatingDone: {},
  });

  const again = judge(JSON.stringify(first.marks), 12, 9);
  expect(again.nudgeType).toBeUndefined();
  expect(again.marks.isRatingDone).toEqual({ 12: true });
  expect(judge(JSON.stringify(again.marks), 12, 9).isChanged).toBe(false);

  const heard = judge(JSON.stringify(again.marks), 12, 19);
  expect(heard).toMatchObject({ nudgeType: subscribe, forStories: undefined });
  expect(heard.marks.total_podcast_watched).toEqual({ 1: true });
  expect(judge(JSON.stringify(heard.marks), 15, 19).marks.total_story_viewed).toEqual({ 15: true });
  expect(judge(null, 0.5).isChanged).toBe(false);
});

test("on iPhones a subscriber is asked to give for episodes, not for stories", () => {
  const judge = (total_podcast_watched: number) =>
    evaluateReadingSummary({
      summary: { total_story_viewed: 3, total_podcast_watched },
      marks: parseMarks(null),
      nudgeType: give,
      isIos: true,
    });
  expect(judge(0)).toMatchObject({ isChanged: true, nudgeType: undefined });
  expect(judge(10)).toMatchObject({ nudgeType: give, forStories: undefined });
});

test("a month has one turn, whatever the year", () => {
  const now = new Date(2027, 0, 5);
  expect([null, "Thu Dec 31 2026", "Fri Jan 01 2027", "Mon Jan 05 2026"].map((last) => isNewMonth(last, now))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
