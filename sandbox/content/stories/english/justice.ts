/*
 * Builds two court stories as exported constants, once, when the module first loads. Each is a
 * single object handed to createStory: the fields at the top describe the story, and the cards
 * array holds its body in reading order. Inside a card the pieces made by text, title, quote and
 * the rest are passed as separate arguments, so their sequence is set by argument order alone. The
 * stories share an author and a main section but never refer to each other, so either can be
 * edited or moved without touching its neighbour. Ages go through hours, and no publication date
 * is written down.
 */
import { attachment, bigFact, quote, text, title } from "../../builders/elements";
import { card, cardWithAppeal, createStory } from "../../builders/story";
import { hours } from "../../builders/time";
import { nooria } from "../../people";
import { economy, groundReports, justice } from "../../sections";

/**
 * The total of 412 is repeated in the summary, the card texts, the bigFact and the attachment’s
 * file name, so change them together. The last card’s “other 411” is that total less the one order
 * it quotes, and “19 of 412” restates the nineteen days in the text above it. The failed hearings,
 * 156 + 88 + 61 + 23, make 328; with the 19 that is 347, and the sum must not pass 412. This is
 * the story here with isForSubscribers set, and the one whose second card uses cardWithAppeal,
 * which takes a topic string before its elements.
 */
export const caseThatOutlived = createStory({
  id: "case-that-outlived-its-lawyers",
  headline: "The case has outlived two judges, five lawyers and the mango tree",
  subheadline:
    "In 1987 two brothers went to court over a tree. Their grandchildren are still going, and have started to bring lunch for each other.",
  summary: "What 412 adjournments do to a family, and to a country’s patience.",
  section: justice,
  otherSections: [groundReports],
  authors: [nooria],
  tags: ["Courts", "Delay", "Uttar Pradesh"],
  publishedAgo: hours(26),
  isForSubscribers: true,
  hasAudio: true,
  picture: "courtroom",
  caption: "Court Room 6. The clock stopped in 2011; an application to repair it is pending",
  cards: [
    card(
      text(`
        The mango tree that Ramdhani Kewtal sued his brother about came down in a storm in 1994. The court was told.
        It noted that the fall of the tree “does not dispose of the question of its ownership”, and gave a date.

        There have been 412 dates since the beginning. We have read the order for each of them. Most are a line long.
        The commonest is: “Put up for further orders.”
      `),
    ),
    cardWithAppeal(
      "ground reports",
      title("The paper tree"),
      text(`
        The file weighs nineteen kilos and lives in a bedsheet. In it you can follow the century turn: typewriter,
        carbon copy, dot matrix, a printout with the address of a cyber café. Ramdhani dies on page 611. His brother
        Ramlagan, who had not spoken to him for sixteen years, asks for an adjournment to attend the funeral. It is
        granted.

        Of the 412 hearings, 156 fell through because a lawyer was absent, 88 because the judge was, 61 because of a
        strike, and 23 because the bedsheet couldn’t be found. On nineteen days somebody actually argued about the
        tree.
      `),
      bigFact("19 of 412", "Hearings on which anyone spoke about the matter in dispute"),
    ),
    card(
      text(`
        The grandchildren met in the corridor. Shalini Kewtal is a pharmacist. Her second cousin Vivek drives a school
        van. Both had inherited the case along with the cupboards, and both lost a day’s pay for it every few weeks.

        “The first time, we sat at opposite ends of the bench,” she says. “The fourth time it was forty-four degrees
        and he had a bottle of water.” Now they take turns. One goes, and signs for both, and rings the other to say
        what didn’t happen.
      `),
      quote(
        "We would like to lose. We have asked how one does that.",
        "Shalini Kewtal, plaintiff in the third generation",
      ),
    ),
    card(
      text(`
        They tried to withdraw. It turns out that you can’t simply stop. Eleven other heirs must consent, two of them
        abroad, one of them a minor, and one a temple to which an aunt left her sixteenth part of the claim.

        The present judge has 3,906 cases. She has read this one, which makes her, by the lawyers’ reckoning, the
        second who ever did. In her last order she asked the temple to reply within four weeks. Then she added a
        sentence that isn’t in any of the other 411: “The court regrets the time.”

        On the plot, meanwhile, a tree has come up from the old root. It bore this year for the first time. Nobody is
        sure who may pick.
      `),
      attachment("Order sheet, 412 hearings.pdf"),
    ),
  ],
});

/**
 * The licence number 219 stands in the id, the headline and the last card, and has to stay within
 * the 1,204 licences mentioned there. The caption’s four confiscations are the three paid for at
 * 2,000 rupees plus the one that went to court. The age is a fraction, 1.2 hours or 72 minutes, so
 * hours has to go on accepting more than whole numbers. With no subscriber flag, summary or audio
 * flag, and plain cards holding one text each, this also shows how little createStory needs.
 */
export const cartNumber = createStory({
  id: "food-cart-219",
  headline: "Cart No. 219 has a licence, a lawyer and a very good omelette",
  subheadline:
    "How one street cook read the law that protects her, and then read it out loud to the men who had come for her stove.",
  section: justice,
  otherSections: [economy],
  authors: [nooria],
  tags: ["Street vendors", "Cities", "Work"],
  publishedAgo: hours(1.2),
  picture: "street-food",
  caption: "The flame that was confiscated four times. The pan never was: it is too hot to carry",
  cards: [
    card(
      text(`
        When the municipal lorry comes down Chandni Ghat Road, the fruit sellers run, the sock sellers run, and
        Farzana Mulkani goes on beating eggs. Taped to her cart, in a plastic sleeve, between the price list and a
        goddess, is Section 18.

        She can recite it. No vendor may be moved without thirty days’ notice. Goods that are taken must be given back
        within two days, and if they can spoil, on the same day. “An egg can spoil,” she says. “A man from the
        municipality can also spoil.”
      `),
    ),
    card(
      text(`
        The first three times they took her stove, she paid 2,000 rupees to get it back and got no receipt. Before the
        fourth, a law student who ate there on credit settled his account with a photocopy of the Act.

        That evening she asked the inspector for his notice. He had none. She asked for his name, and for a list of
        what he was taking, with the weight. A crowd gathered, since the omelettes had stopped. He took the stove
        anyway. She took a rickshaw to the court.
      `),
    ),
    card(
      text(`
        It cost her nine working days. The order is two pages long and gives her 15,000 rupees, which have not come,
        and the stove, which has. More important is the last line. It tells the city to hold its vendor survey, due
        eight years ago, by the end of the quarter.

        There are an estimated 70,000 carts in the city and 1,204 licences. Farzana’s number is 219. On Mondays, when
        trade is slow, she runs what she calls the class: six or seven vendors on upturned crates, one sheet of paper,
        extra chilli. They have got as far as Section 12.
      `),
    ),
  ],
});
