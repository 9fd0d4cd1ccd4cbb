/*
 * Builds two stories about the press, the first of which points readers to the second. The link is
 * made by id through alsoRead, not by passing the constant, and it runs one way. Both bodies are
 * lists of cards, but the second draws on more element types, among them a table, a blockquote and
 * references. Its figures depend on each other across headline, table and text, so a change to one
 * number usually means a change elsewhere. The first story is open and uses plain cards, while the
 * second is marked for subscribers and has an appeal card.
 */
import { attachment, bigFact, blockquote, quote, references, table, text, title } from "../../builders/elements";
import { card, cardWithAppeal, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { gurveer } from "../../people";
import { groundReports, media } from "../../sections";

/**
 * The string in alsoRead has to match the id of whoPaid letter for letter; rename that id and this
 * entry no longer names it. Using the constant itself would fail here, because whoPaid is a const
 * declared further down and reading it before its declaration runs throws a ReferenceError. The
 * quote in the second card repeats two sentences from the text beside it, so correct both
 * together. The 4,000 listeners likewise appear in the subheadline and again in words. Long
 * strings hold curly quotes and apostrophes, which need no escaping inside straight ones.
 */
export const lastReporter = createStory({
  id: "last-reporter-in-the-district",
  headline: "Suraj Pethiyan is the press. Not a member of it: all of it",
  cardHeadline: "One district, 900 villages, one reporter",
  subheadline:
    "The last full-time reporter in a district the size of Goa has a motorcycle, a chest infection and 4,000 people who call him first.",
  section: media,
  otherSections: [groundReports],
  authors: [gurveer],
  tags: ["Journalism", "Press freedom", "Chhattisgarh"],
  publishedAgo: hours(14),
  picture: "newsroom",
  caption:
    "The office is above a seed shop. The second desk belonged to a colleague who now sells insurance, mostly to sources",
  alsoRead: ["who-paid-for-the-front-page"],
  cards: [
    card(
      text(`
        On the door it says PRESS, and underneath, smaller, <i>also photocopies</i>. Suraj Pethiyan opens at nine. By
        ten he has had a land dispute, a missing goat, a sub-inspector who would like to see tomorrow’s story today,
        and a woman who wants nothing written but would like somebody to know.

        Six years ago there were eleven reporters in this district in Chhattisgarh. One paper closed, two called their
        people back to the capital, and the cable channel discovered that astrology does better. Pethiyan is what
        remains.
      `),
    ),
    card(
      text(`
        He is paid 9,000 rupees a month by a daily that prints about a third of what he sends. The other two thirds he
        reads out, at seven every evening, in a voice message that goes to a list of phone numbers. It has grown to
        four thousand. It begins, “This is Suraj, I have been there.”

        That sentence, he says, is the whole of the trade. “Everyone has the video. Nobody has been there.”
      `),
      quote("Everyone has the video. Nobody has been there.", "Suraj Pethiyan, reporter"),
    ),
    card(
      text(`
        There are things he doesn’t cover, and he is exact about them. Not the sand trucks, since the evening when one
        followed him home at the speed of his motorcycle. Not a certain school, whose owner also owns the building
        with the seed shop.

        “I keep a list of what I haven’t written,” he says. It is in an exercise book, with dates, in a code made of
        cricket scores. “For whoever comes next. If it says 4 for 12, look at the bridge.”

        We asked if he had thought of leaving. He had, last spring, as far as the bus stand. Then somebody recognised
        him and said that the ration shop hadn’t opened for two weeks. He went to look.
      `),
    ),
  ],
});

/**
 * Many numbers here are derived. Three dailies over 365 days give the 1,095 front pages, named in
 * the headline and in references. In the table the first row is the header, the others need the
 * same four cells, and each adds up to 100: 38 + 47 + 15 in the month before the vote, where state
 * ads pass the news as the subheadline says. The 41 days are “the next day” plus the forty that
 * followed. Of 611 advertisements 94 were useful, leaving 517, and the 388 must fit within those.
 */
export const whoPaid = createStory({
  id: "who-paid-for-the-front-page",
  headline: "Who paid for the front page? We measured 1,095 of them with a ruler",
  subheadline:
    "Three dailies, one year, every morning. In the month before a vote, government advertisements took up more room than the news.",
  summary: "Column centimetres don’t lie. They just sit there, looking like a road.",
  section: media,
  authors: [gurveer],
  tags: ["Advertising", "Newspapers", "Press freedom"],
  publishedAgo: days(24),
  isForSubscribers: true,
  picture: "printing-press",
  caption:
    "The last run of the night. After 1 a.m. a page can still be changed for an advertisement, but no longer for a story",
  cards: [
    card(
      text(`
        The method was simple and hard on the knees. We took the front pages of three large dailies for a year, laid
        them on the floor of our office, and measured. News went into one column of a spreadsheet. Advertisements paid
        for by a government went into another.

        It took two interns, a steel ruler and eleven weeks. On the whole, the news won. It won by less than you would
        think.
      `),
    ),
    cardWithAppeal(
      "stories on media acquisitions",
      table(
        ["Month", "News", "State ads", "Other ads"],
        ["Average", "58%", "21%", "21%"],
        ["Two months before the vote", "49%", "34%", "17%"],
        ["Month before the vote", "38%", "47%", "15%"],
        ["Month after", "67%", "6%", "27%"],
      ),
      text(`
        An advertisement is not a bribe. Governments have things to announce. But of the 611 that we looked at, only
        94 told the reader anything he could use: a date, a form, a telephone number. The others gave thanks. In 388
        of them somebody was being thanked by himself.
      `),
    ),
    card(
      title("What happens when the ads stop"),
      text(`
        In August one of the three papers ran a series on a hospital whose new wing had no doors. The next day it
        carried no state advertising, nor on the forty days that followed. Its rivals carried the usual amount.

        The information department says that space is allotted “by circulation and by rotation”. We asked to see the
        rotation. It came in an envelope: one sheet, with three columns, in which the paper’s name had been typed and
        then removed with white fluid. You can read it if you hold it against a window.
      `),
      blockquote(
        "You don’t get a call telling you to drop a story. You get a call telling you how well the others are doing.",
        "An editor at one of the three dailies, who asked not to be named",
      ),
      bigFact("41 days", "How long one paper went without state advertising after its hospital series"),
    ),
    card(
      text(`
        The hospital has doors now. The series won a prize, sponsored by a cement company. The reporter who wrote it,
        and who had gone into the wing with a tape measure of her own, left the paper in the winter. She told us that
        nobody had asked her to. “They just stopped asking me anything else.”

        We should say who pays us: 61,400 readers, at the last count. None of them can take the front page.
      `),
      attachment("Front pages, measured.pdf"),
      references({ name: "Our measurements", description: "1,095 front pages, by date, with a note on method" }),
    ),
  ],
});
