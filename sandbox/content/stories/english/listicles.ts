/*
 * Builds two numbered lists with the listicle template, where the position of a card carries
 * meaning. Each cards array opens with one introduction, and after it every card is one entry,
 * starting with its title. The number promised in the headline therefore has to equal the length
 * of the array minus one. The bullets string differs between the two, and the entries are already
 * written in the order in which they should be read.
 */
import { image, text, title } from "../../builders/elements";
import { card, introduction, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { abel, jeevan } from "../../people";
import { culture, economy, explained, technology } from "../../sections";

/**
 * Eight cards make seven lines, since the introduction is not one of them. Order matters beyond
 * the count: the caption places wind power in line four, which is “Fuel adjustment”, and the
 * subheadline’s warning about line five points to “Meter status”. Insert or move a card before
 * those and both remarks go astray. The 1,300 bills in the introduction are also the base for the
 * 204 guessed readings, so the two cards must agree. Inline tags for italics and bold sit directly
 * in the text strings.
 */
export const powerBill = createStory({
  id: "seven-lines-on-your-power-bill",
  template: "listicle",
  bullets: "123",
  headline: "Seven lines on your electricity bill, and what each is trying to tell you",
  cardHeadline: "Seven lines on your electricity bill, decoded",
  subheadline: "Have the bill beside you. By line five you may want to ring somebody up.",
  section: explained,
  otherSections: [technology, economy],
  authors: [jeevan],
  tags: ["Electricity", "Money", "How to"],
  publishedAgo: hours(3.3),
  picture: "wind-turbines",
  caption: "Wind power reaches your bill in line four, as a discount you’ve probably never noticed",
  cards: [
    introduction(
      text(`
        We asked readers to send us their electricity bills, and 1,300 did, some with remarks in the margin. Then we
        sat down with Uma Hegdekar, who designed one of these forms in 2006 and would like to apologise.
      `),
    ),
    card(
      title("Sanctioned load"),
      text(`
      What you once told them you would use at most. If you have since bought an air conditioner, it is too low and
      you are being fined for it. If the children have moved out, it is too high, and you pay for their heater every
      month.
    `),
    ),
    card(title("Fixed charge"), text("Rent for the wire. You pay it even if you spend the month at your sister’s.")),
    card(
      title("Slabs"),
      text(`
      The first hundred units are cheap, the next dearer, and so on. People believe that one unit too many makes
      <i>all</i> the units dearer. It doesn’t. Only that one.
    `),
    ),
    card(
      title("Fuel adjustment"),
      text(`
      When coal is dear, this goes up. When the wind blows, it ought to go down. In the bills you sent us it had gone
      up 31 times and down twice.
    `),
    ),
    card(
      title("Meter status"),
      text(`
      If it says <b>RNT</b> or <b>AVG</b>, nobody has read your meter; somebody has guessed. Of our 1,300 bills, 204
      were guesses. You can send a photograph of the meter and ask for a new bill. They must answer within fifteen
      days.
    `),
    ),
    card(
      title("Arrears"),
      text(`
      Check this against last month’s receipt. One reader has been asked for the same eleven rupees since 2017. He has
      framed the latest.
    `),
    ),
    card(
      title("Security deposit"),
      text(`
      Your money. It earns interest, which they owe you once a year, usually in the bill after March. It is printed
      very small. Hegdekar says that this was not her decision.
    `),
    ),
  ],
});

/**
 * Six cards give the five notes of the headline, again after one introduction. Here bullets is
 * “321”, the reverse of the value used for the electricity bill, and the cards run towards the
 * dictionary, so sorting them another way would undo “in order of heartbreak”. The final card puts
 * an image after its text; that picture belongs to the card and is separate from the story’s own
 * picture field. An age of 402 days makes this a story more than a year old, useful next to others
 * counted in hours.
 */
export const marginNotes = createStory({
  id: "five-notes-in-secondhand-books",
  template: "listicle",
  bullets: "321",
  headline: "Five notes we found in second-hand books, in order of heartbreak",
  subheadline:
    "A pavement bookseller in a very wet lane in West Bengal never rubs out what the last reader wrote. He charges extra for it.",
  section: culture,
  authors: [abel],
  tags: ["Books", "Memory", "West Bengal"],
  publishedAgo: days(402),
  picture: "book-stall",
  caption: "Nirmalya Pakrashi sorts his stock by subject, and within each subject by how much the reader disagreed",
  cards: [
    introduction(
      text(`
        “A clean book is a book nobody needed,” says Nirmalya Pakrashi, and blows the dust off one that was needed
        badly. He let us spend three afternoons among his 9,000 volumes, on condition that we put them back wrong, so
        that people would have to look.
      `),
    ),
    card(
      title("In a cookery book, next to a fish curry"),
      text(`
      <i>His mother’s is better. Do not serve when she is here. Do not serve when she is not here, he will say so.</i>
      Then, in another ink: <i>He made it himself today. Now he knows.</i>
    `),
    ),
    card(
      title("In a railway timetable"),
      text(`
      One train is underlined, the 21.35. On the facing page are nine dates, each crossed out. The tenth isn’t.
    `),
    ),
    card(
      title("In a guide to the civil service examination"),
      text(`
      <i>Fourth attempt. If I pass, this book goes to Bapi. If not, to the river.</i> Pakrashi bought it from Bapi.
    `),
    ),
    card(
      title("In a book of sums for class six"),
      text(`
      A child has written: <i>If a man walks 5 km in 1 hour, when will Baba come?</i> The teacher has put a tick.
    `),
    ),
    card(
      title("In a dictionary"),
      text(`
        On the flyleaf: <i>For Mini, so that we never run out.</i> It is inscribed 1962. The only word marked in 1,400
        pages is <i>stay</i>. Pakrashi has been offered good money for it. He says it isn’t for sale, it is just
        waiting.
      `),
      image(
        "old-letters",
        "Things that fell out: bus tickets, a pressed leaf, three letters that had been used as bookmarks",
      ),
    ),
  ],
});
