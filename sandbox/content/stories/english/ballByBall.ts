/*
 * Generates a long live blog from a few short lists instead of writing out its entries. Each ball
 * number, counted from 0, goes through createEntry, which derives the over, the players, the time
 * and the wording by arithmetic alone, so every load gives the same match. The story then asks for
 * the balls from the highest number down, which puts the latest entry first. Six of the 300 balls
 * become key events for wickets, and the other 294 become plain live entries.
 */
import { text, title } from "../../builders/elements";
import { keyEvent, createStory, liveEntry } from "../../builders/story";
import { days, minutes } from "../../builders/time";
import { abel } from "../../people";
import { sport } from "../../sections";

/**
 * 300 balls make 50 overs of six, and also six batters with 50 balls each, so the last ball,
 * number 299, still falls to the sixth batter. The headline spells out the same number and has to
 * be changed along with this one.
 */
const BALL_COUNT = 300;

/**
 * Bowlers change with every over and come round again after five, so each of them bowls 10 of the
 * 50 overs.
 */
const bowlers = ["Lakra", "the postman", "Sumitra’s brother", "Toppoor", "the new teacher"];
/**
 * Each batter faces one block of 50 balls, in this order. With six names and 300 balls the list is
 * used exactly once; a longer match would start again at the first name.
 */
const batters = ["Ekkandi", "the doctor", "Minzhal", "old Barlangi", "the driver of bus 12", "Kujuram"];

/**
 * The number of lines matters to the formula that picks them. It steps through the list by 7,
 * which reaches all 11 lines because 7 and 11 share no factor. With 14 lines, the step would only
 * swing between two places in the list and leave most lines to the slow shift that is added to it.
 */
const balls = [
  "No run. The ball stops to look at a dog.",
  "One run, and a discussion about a second.",
  "Two. The tea bushes at cover have now fielded better than anybody.",
  "Four, through the washing. A shirt is retired hurt.",
  "Played back down the slope, from where it returns by itself.",
  "Appeal! The umpire is also the bowler’s uncle. Not out, for the sake of peace.",
  "A full toss, hit towards the factory. The siren answers.",
  "Left alone. It was a very lonely ball.",
  "One more. The scorer has moved into the shade, and the score with him.",
  "Wide. So wide that it is somebody else’s.",
  "Six! Into the weighing shed. It comes back as 160 grams.",
];
/**
 * Used in order, one for each wicket. There are six wickets and four lines, so the first two lines
 * appear twice. The bowler's name is put after the line as the start of a new sentence, so each
 * line has to end as a complete one.
 */
const wickets = [
  "Bowled, between a sandal and the other sandal.",
  "Caught, by a woman on her way home. It counts.",
  "Run out, by a distance that was paced out twice.",
  "He has left to see to his goats. Given as retired, with regret.",
];

/**
 * Builds the entry for one ball from its number alone, with no state kept between calls. That is
 * why the story can create the entries in reverse order and still get the right over, players and
 * time for each. The number must be a whole number from 0 upwards, because it is used to work out
 * list positions.
 */
const createEntry = (ball: number) => {
  // Completed overs, a point, then the ball within the current over, counted from 1. Ball 0 gives
  // 0.1, ball 46 gives 7.5 and ball 299 gives 49.6.
  const over = `${Math.floor(ball / 6)}.${(ball % 6) + 1}`;
  // The over number picks the bowler, so the name stays the same for six balls. Ball 46 is in over
  // 7, and 7 % 5 = 2 gives the third name.
  const bowler = bowlers[Math.floor(ball / 6) % bowlers.length];
  // Depends on the ball number only, not on the wickets: balls 0 to 49 go to the first batter, and
  // balls 250 to 299 to the sixth.
  const batter = batters[Math.floor(ball / 50) % batters.length];
  // Balls are a minute apart. A higher ball number gives a smaller age and so a later entry: ball
  // 0 is as old as the story's publishedAgo, and ball 299 comes 299 minutes after it. The order of
  // the cards relies on this direction.
  const msAgo = days(1.5) - minutes(ball);
  // Comparing with 46 instead of 0 keeps the match from opening with a wicket. Wickets fall at
  // balls 46, 93, 140, 187, 234 and 281. Dividing by 47 then numbers them from 0 to 5, so ball 234
  // is number 4 and wraps round to the first line of the wickets list. The early return keeps
  // these balls from also getting an ordinary entry.
  if (ball % 47 === 46)
    return keyEvent(
      msAgo,
      title(`${over}: ${batter} is out`),
      text(`${wickets[Math.floor(ball / 47) % wickets.length]} ${bowler} looks surprised.`),
    );
  return liveEntry(
    msAgo,
    text(`<b>${over}</b> ${bowler} to ${batter}. ${balls[(ball * 7 + Math.floor(ball / 11)) % balls.length]}`),
  );
};

/** A long live blog with one entry for each ball of a cricket match, latest first. */
export const ballByBall = createStory({
  id: "tea-garden-final-ball-by-ball",
  template: "live-blog",
  headline: "The tea garden final, all 300 balls of it",
  subheadline: "Upper Division against Lower Division, on a slope. As it happened, which took all day.",
  section: sport,
  authors: [abel],
  tags: ["Cricket", "Work"],
  publishedAgo: days(1.5),
  updatedAgo: days(1.3),
  picture: "tea-garden",
  caption: "The boundary is the third row of bushes. On Saturdays it is the fourth",
  metadata: { "is-closed": true },
  cards: Array.from({ length: BALL_COUNT }, (_, i) => createEntry(BALL_COUNT - 1 - i)),
});
