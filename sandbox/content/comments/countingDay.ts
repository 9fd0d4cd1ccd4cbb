/*
 * Produces a long, busy comment thread from a few short lists. Each generated comment takes its
 * template, town, writer, numbers and likes from its index by modular arithmetic, so nothing is
 * random and the same index gives the same text on every load. A handwritten comment with two
 * replies goes in front of the generated ones. Changing the length or order of a list reshuffles
 * the thread.
 */
import { hours, minutes } from "../builders/time";
import { gurveer, harish } from "../people";
import type { SampleComment } from "./sampleComment";
import { anju, benita, farhan, jaydeep, kabir, oviya, pushpa, revati, createStaffWriter, type Writer } from "./writers";

const towns = [
  "Dhamanpeth",
  "Kolhivade",
  "Bhirdewadi",
  "Andhargaon",
  "Talegav Khurd",
  "Morshenda",
  "Vadgadi",
  "Nimbhole",
  "Karanjsar",
  "Pimpalvihir",
  "Ughadmal",
  "Shivandar",
  "Jambhulpada",
];

/** Functions that return the text of a comment. */
const commentTemplates: readonly ((town: string, ward: number, votes: number) => string)[] = [
  (town, ward) => `Anything from ${town}, Ward ${ward}? My aunt is standing and has stopped picking up.`,
  (town, _, votes) => `${votes} votes in it at ${town}. Somebody’s cousins stayed in bed.`,
  (town) => `The drums have started in ${town}. Nobody has won yet. They have paid for the drums until four.`,
  (_, ward) => `Ward ${ward} here. Both candidates promised the same drain. We get two drains or none.`,
  (town, _, votes) => `Recount at ${town}: it was ${votes}, now it is ${votes + 3}. I trust the tiffin box more.`,
  (town) => `Has the road to ${town} been mentioned by anybody? I am on it. It is mostly an opinion.`,
  (_, ward, votes) => `My uncle lost Ward ${ward} by ${votes}. There are ${votes + 11} of us in the family group.`,
  (town) => `Sharing this with everyone in ${town} who said that local elections are boring.`,
  (town, ward) => `${town} Ward ${ward} has no street light, so the winner’s procession went home at six.`,
  () => "Refreshing this page at work. So is my manager, I can see it in the window behind him.",
  (town, _, votes) => `${votes} people in ${town} pressed the last button on the machine. I would like to meet them.`,
  (town) => `The sweet shop in ${town} has prepared boxes in three colours. That’s what I call polling.`,
  (_, ward) => `What happens to Ward ${ward} if the tie is a tie again? Asking before the tiffin gets tired.`,
  (town) =>
    `Greetings from ${town}, where the loser has already congratulated the winner and asked for his ladder back.`,
  (town, ward) => `First woman ever from Ward ${ward} in ${town}! My grandmother has put on her good glasses.`,
  () => "Please keep the chalk board. I can’t read the television, it moves.",
  (town, _, votes) =>
    `They wrote ${votes} on the sheet at ${town} and said ${votes - 4}. An agent noticed. Buy her tea.`,
];

const writers: readonly Writer[] = [jaydeep, oviya, kabir, revati, benita, farhan, anju, pushpa];

/**
 * Limited by the ages below: the last comment, at index 239, is about 19 minutes old. With more
 * than 254 comments the age would become negative.
 */
const COMMENT_COUNT = 240;
/**
 * For example, index 1 takes template 7, Morshenda, ward 12, 46 votes, 13 likes and the writer
 * `revati`.
 */
const comments = Array.from({ length: COMMENT_COUNT }, (_, i): SampleComment => {
  // The steps 7 and 5 share no factor with the 17 templates and 13 towns, so both lists are used
  // up before they repeat, and a pairing returns only after 221 comments. The modulo keeps the
  // index in range, which is what the `!` relies on.
  const createText = commentTemplates[(i * 7) % commentTemplates.length]!;
  const town = towns[(i * 5) % towns.length]!;
  // Each run of eight comments uses every writer once. The `Math.floor` term shifts the next run
  // by one writer; without it all runs would have the same order.
  const writer = writers[(i * 3 + Math.floor(i / 8)) % writers.length]!;
  return {
    writer,
    age: hours(5.7) - i * minutes(1.35),
    text: createText(town, 1 + ((i * 11) % 17), 9 + ((i * 37) % 90)),
    likes: (i * 13) % 29,
  };
});

/**
 * Three minutes older than the first generated comment, so it still reads as the start of the
 * thread. Its replies are younger than it is, and in order.
 */
const pinnedComment: SampleComment = {
  writer: createStaffWriter(gurveer),
  age: hours(5.75),
  text: "Tell us what you see from your ward. We ring back, and if it holds, it goes into the blog with your name.",
  likes: 63,
  isFeatured: true,
  replies: [
    {
      writer: pushpa,
      age: hours(5.4),
      text: "Ward 4, Nimbhole: the ink has run out and so has the officer.",
      likes: 44,
    },
    { writer: createStaffWriter(harish), age: hours(5.1), text: "Rang. It held. It’s in.", likes: 38 },
  ],
};

export const countingDayComments: readonly SampleComment[] = [pinnedComment, ...comments];
