/*
 * Builds one finished story object, a report on a state assembly's session, and exports it. The
 * element builders make the pieces of content, card and cardWithAppeal group them, and createStory
 * takes those groups together with the headline, section, author and picture key. All of this runs
 * once, when the module is first imported, and nothing here changes the object afterwards. The
 * cards array is in telling order: the opening card gives the eleven minutes, and a later one
 * returns to them, so moving a card means rereading its neighbours.
 */
import { bigFact, blurb, table, text, title } from "../../builders/elements";
import { card, cardWithAppeal, createStory } from "../../builders/story";
import { hours } from "../../builders/time";
import { gurveer } from "../../people";
import { politics } from "../../sections";

/**
 * The figures lean on one another. The six times in the table add up to 1,900 minutes, which is
 * the 31 hours and 40 minutes given in the text above it, and the shares are rounded from that
 * total: 9 h 05 min is 545 minutes, 545 / 1,900 is 28.7 per cent, shown as 29%. The rounded shares
 * still sum to 100, so changing one row means working out the others again. The count of nineteen
 * bills stands in both the summary and the table, and the blurb repeats words from the text before
 * it. Unlike card, cardWithAppeal takes a string ahead of its elements.
 */
export const elevenMinuteBill = createStory({
  id: "eleven-minute-bill",
  headline: "The law on your land records was passed in eleven minutes. We timed the rest too",
  cardHeadline: "Passed in eleven minutes: the law on your land records",
  subheadline: "We sat in the gallery of one state assembly for a whole session, with a stopwatch and a packed lunch.",
  summary: "Nineteen bills, 31 hours, and a quarrel about a ceiling fan that outlasted most of them.",
  section: politics,
  authors: [gurveer],
  tags: ["Legislatures", "Land", "Law-making"],
  publishedAgo: hours(11),
  isForSubscribers: true,
  picture: "parliament-steps",
  caption: "The visitors’ entrance. There are 140 seats in the public gallery; on most days we had a row each",
  cards: [
    card(
      text(`
        The bill that will decide whose name stands against every field in the state was introduced at 4.12 on a
        Thursday afternoon. By 4.23 it was law, but for a signature. In those eleven minutes there were two speeches.
        One was about the bill.

        We know this because we were there with a stopwatch. We had meant to stay for a day. We stayed for the whole
        session.
      `),
    ),
    cardWithAppeal(
      "independent media",
      title("Where the hours went"),
      text(`
        The house sat for 31 hours and 40 minutes over fourteen days. It is paid for by the hour, in a sense: divide
        the assembly’s budget by its sittings and each minute costs about as much as a village schoolteacher earns in
        a month.
      `),
      table(
        ["Business", "Time", "Share"],
        ["Adjournments and uproar", "9 h 05 min", "29%"],
        ["Tributes and felicitations", "6 h 20 min", "20%"],
        ["Question hour", "5 h 50 min", "18%"],
        ["Budget", "5 h 15 min", "17%"],
        ["All 19 bills", "3 h 10 min", "10%"],
        ["The ceiling fan", "2 h 00 min", "6%"],
      ),
      text(`
        The fan hangs over the third row on the opposition side and wobbles. One member asked for it to be repaired.
        Another asked whether the honourable member feared for his head or for what was in it. The rest is in the
        record, all two hours of it.
      `),
    ),
    card(
      title("What was in the eleven minutes"),
      text(`
        The land bill has 84 clauses. It replaces the village accountant’s register with a central one, and says that
        the central one is right unless the owner proves otherwise within ninety days. The owner is told by text
        message.

        Clause 61 is one line long. It says that nobody may sue an official for a wrong entry made “in good faith or
        by software”.

        We asked eleven members who had voted for the bill what was in clause 61. Two knew. One of those had opposed
        it in writing and then voted for it, because, he said, the bell had rung and everyone was standing up.
      `),
      blurb("The bell had rung and everyone was standing up."),
    ),
    card(
      bigFact("0", "Bills sent to a committee this session. Ten years ago it was more than half"),
      text(`
        Committees are the dull part of democracy, which is why they work. Nobody films them. Members of different
        parties read the same page, and someone from outside, a surveyor or a widow with a disputed field, is asked
        what it would do to her.

        “In committee I have changed my mind four times in twenty years,” says Vasudha Keremane, who is serving her
        fifth term. “On the floor, never. On the floor one does not have a mind. One has a seat number.”

        On the last day there was a group photograph. It took fourteen minutes.
      `),
    ),
  ],
});
