/*
 * Builds two short economy news reports, each with its whole body in a single card. They differ in
 * age and shape: one is minutes old and all text, the other is hours old, has been updated since,
 * and sets a table between two passages. Neither has a template, a summary or a subscriber flag.
 * Times are ages counted backwards, so a smaller number means more recent.
 */
import { table, text } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { hours, minutes } from "../../builders/time";
import { harish, jeevan } from "../../people";
import { economy } from "../../sections";

/**
 * Paragraphs are separated by blank lines inside one template string, so the report needs a single
 * text call. The nine months of the headline are the time the duty was in force, and the two must
 * match.
 */
export const onionExports = createStory({
  id: "onion-exports-reopen",
  headline: "Onion exports reopen after nine months",
  subheadline: "Growers in Maharashtra say that most of the crop was sold at the lower price in the autumn.",
  section: economy,
  authors: [jeevan],
  tags: ["Onions", "Farming", "Trade", "Maharashtra"],
  publishedAgo: minutes(12),
  picture: "farmer-market",
  caption: "Retail prices had fallen to 22 rupees a kilo before the announcement",
  cards: [
    card(
      text(`
        Onions may be exported again from midnight, the union government said this afternoon. A duty of 40 per cent,
        in force for nine months, has been withdrawn.

        Wholesale prices in three large markets in Maharashtra rose by between 180 and 240 rupees a quintal within an
        hour. Traders said that they expected a further rise when the first ships are loaded next week.

        Growers’ groups welcomed the decision and criticised its timing. “About seven tenths of the crop has left the
        farms,” said Sudhakar Nimbhore, who speaks for an association of 11,000 growers. “It was sold at 900 rupees.
        Whoever stored it will now sell at 1,600.”

        The duty was introduced when onions reached 70 rupees a kilo in the cities. The food ministry said that retail
        prices have been “stable for twelve weeks” and that it holds 3.2 lakh tonnes in reserve.

        The opposition has asked for a statement on who held the stocks. A debate is listed for tomorrow.
      `),
    ),
  ],
});

/**
 * An update must be younger than the publication: 1.5 hours against 4.6 puts it a little over
 * three hours after the story went out. The table’s held payments, 61,200 + 48,700 + 30,400, come
 * to 140,300, the headline’s 1.4 lakh, a lakh being 100,000. At 22 clerks × 90 cases, or 1,980 a
 * day, that takes 70.9 days, rounded up to 71. The longest wait, 53 days on the coast, is the
 * figure in the subheadline.
 */
export const paddyPayments = createStory({
  id: "paddy-payments-held-up",
  headline: "1.4 lakh farmers wait for paddy money after a change of software",
  subheadline: "Odisha says that payments will be cleared in ten days. The oldest have been pending for 53.",
  section: economy,
  authors: [harish],
  tags: ["Farming", "Rice", "Odisha"],
  publishedAgo: hours(4.6),
  updatedAgo: hours(1.5),
  picture: "paddy-field",
  caption: "The money owed is for the last crop. Seed for the next has to be bought now",
  cards: [
    card(
      text(`
        Payments of 1,130 crore rupees to farmers who sold paddy to the state are held up because their names are
        spelt differently in two databases, according to an internal note that Kestoria has read.

        The state moved its procurement system to new software in the autumn. It compares the seller’s name on the
        land record with the one at the bank. Where the two differ, even by a letter, the payment stops and waits for
        a clerk.
      `),
      table(
        ["District group", "Payments held", "Longest wait"],
        ["Coast", "61,200", "53 days"],
        ["West", "48,700", "47 days"],
        ["South", "30,400", "39 days"],
      ),
      text(`
        There are 22 clerks for the work. Each clears about 90 cases a day. At that rate it would take 71 working
        days.

        The cooperation department confirmed the figures. A spokesperson said that from tomorrow differences of up to
        two letters would be accepted, and that the arrears would be cleared “within ten days”.

        Farmers can check their status at the society where they sold. Those who borrowed for seed against the sale
        may ask for the interest to be waived; the form is called P-9, and the societies have been told to keep it at
        the counter.
      `),
    ),
  ],
});
