/*
 * Sample explainer in the form of questions and answers. Its three cards go from a short summary
 * with an introduction, through the question and answer pairs, to a closing card that opens with a
 * single large figure. It belongs to one main section and is also listed under a second. The
 * related story is named by its id as a string, not imported, so the two stories can point at each
 * other without their modules depending on each other; the id has to be kept equal by hand.
 */
import { bigFact, questionAnswer, summary, text } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { hours } from "../../builders/time";
import { harish } from "../../people";
import { environment, explained } from "../../sections";

/**
 * The field summary and the element summary() hold different texts: the field promises four plain
 * answers, which must match the number of questionAnswer calls, and the element opens the first
 * card. The figures can be checked. Eight in the evening to six in the morning is 10 of 24 hours,
 * and 318 × 10 / 24 = 132.5, hence the "about 133" expected by chance against the 187 counted.
 * Rain at five in the afternoon plus 31 hours, within the 28 to 36 given, arrives at midnight of
 * the next day. Other stories refer to this id, also inside a link.
 */
export const damGates = createStory({
  id: "dam-gates-at-night",
  headline: "Why do dams always seem to open their gates at night?",
  cardHeadline: "Why dams open their gates at night",
  subheadline:
    "It isn’t to hide the water. It has to do with rain that fell two days ago, a rule nobody likes, and a phone that rings once.",
  summary: "Four plain answers about floods that come in the dark.",
  section: explained,
  otherSections: [environment],
  authors: [harish],
  tags: ["Dams", "Floods", "Rivers"],
  publishedAgo: hours(29),
  picture: "dam",
  caption: "Two of a dam’s twelve gates at full opening. Each lets through a swimming pool of water every second",
  alsoRead: ["delta-soil"],
  cards: [
    card(
      summary(`
        Rain takes a day or two to reach a dam, so the water often arrives after dark. Many dams are also kept too
        full, too early. When both meet, the gates open in the night and the warning comes last.
      `),
      text(`
        Ask anyone who lives below a large dam what they are afraid of, and they will not say the monsoon. They will
        say two in the morning. We took the question to three people who have had their hands on the switch.
      `),
    ),
    card(
      questionAnswer(
        "Is it really mostly at night?",
        `
        Yes, a little. We went through eleven years of gate logs for four dams. Of 318 large releases, 187 began
        between eight in the evening and six in the morning. Chance alone would give about 133.
      `,
      ),
      questionAnswer(
        "Why?",
        `
        Because of distance. In the hills above these dams it rains hardest in the late afternoon. The water needs
        between 28 and 36 hours to come down. Add that up, and the river peaks at the dam around midnight of the next
        day.
      `,
      ),
      questionAnswer(
        "Couldn’t they let some out earlier, in daylight?",
        `
        They could, if there were room to be brave. Each dam has a <i>rule curve</i>: a line that says how full it may
        be on each date. In nine of the eleven years the water stood above the line by the middle of August. A full
        dam has no choices left; it can only pass on what comes.
      `,
      ),
      questionAnswer(
        "Why are they kept so full?",
        `
        Because a dam that ends the season half empty is a scandal with a name on it, and a flood is weather. One
        engineer put it this way: “Nobody has ever been transferred for having water in April.”
      `,
      ),
    ),
    card(
      bigFact("42 minutes", "Median time between the first warning and the opening of a gate, in the logs we read"),
      text(`
        The warning itself is a phone call to the district control room, which calls the block office, which calls the
        village head, who may be asleep. In one log the entry reads, in full: “Rang. No reply. Gates opened.”

        What would help is dull and cheap. Forecasts good enough to act on already reach the dams three days ahead. If
        the rule allowed a release on a forecast, and not only on a full reservoir, most of those night openings would
        become afternoon ones. Two states have tried it. Neither lost any water by the end of the season.

        Until then, people below the dams have their own system. In Bhandarkhol the tea stall nearest the river never
        shuts. The owner, Motilal Ransure, sleeps on the counter with one arm hanging down. “If it gets wet,” he says,
        “I shout.”
      `),
    ),
  ],
});
