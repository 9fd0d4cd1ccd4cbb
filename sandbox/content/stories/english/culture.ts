/*
 * Four sample culture articles, each built once at load time by createStory from plain fields and
 * a list of cards. The cards group elements such as text, pull quotes, facts and pictures, and the
 * order of the arguments is the order in which they are given to the builder. The stories share no
 * state and don't refer to one another, so each can be changed by itself. Their figures are tied
 * together inside the prose, though, and a changed number often has a partner in a caption, a
 * headline or a fact. Their ages run from a few days to several months.
 */
import { bigFact, blurb, gallery, image, quote, text, title } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { days } from "../../builders/time";
import { abel, nooria } from "../../people";
import { culture } from "../../sections";

/**
 * The blurb repeats two sentences from the text of the same card, so an edit to one has to be made
 * in the other as well. The template strings keep the line breaks and indentation of the source,
 * whereas the blurb is a single line; a plain search for the blurb's wording won't find the
 * passage in the text. The short cardHeadline is an alternative to the long headline, and the two
 * share no wording that must be kept equal. No template is named here, unlike in the live blogs.
 */
export const lastProjectionist = createStory({
  id: "projectionist-who-knows-the-ending",
  headline: "He has seen the ending 11,000 times, always from behind",
  cardHeadline: "The last projectionist of the Navrang",
  subheadline:
    "The Navrang has 812 seats and sells about sixty tickets. Its projectionist has one rule: you play the film for whoever came.",
  section: culture,
  authors: [abel],
  tags: ["Cinema", "Work", "Madhya Pradesh"],
  publishedAgo: days(2.3),
  picture: "cinema-hall",
  caption: "The late show at the Navrang. The front stalls still cost what a tea costs, by order of the late owner",
  cards: [
    card(
      text(`
        Balkrishna Ojhaiya watches films the wrong way round. From the projection room of the Navrang, through a
        window the size of a loaf, he sees the screen very small and the people very well. He can tell you which line
        of which film made the whole balcony lean forward in 1994. He couldn’t tell you who directed it.

        “I know when they will cry,” he says. “I put on my shoes then. There are eight minutes left.”
      `),
    ),
    card(
      text(`
        He came at fifteen to carry the reels, which arrived by train in tin trunks, sometimes in the wrong order. One
        hot week the town saw a murder mystery with the fourth reel second. It ran for nine weeks. People came back to
        work it out.

        Now a film is a file, and comes with a password that is good until Thursday. The old carbon-arc projectors
        stand under sheets, like relatives. He starts each of them once a month. Parts can’t be had, so when a gear
        went he had one made by the man who repairs the town’s sewing machines.
      `),
      blurb("One hot week the town saw a murder mystery with the fourth reel second. It ran for nine weeks."),
    ),
    card(
      text(`
        The family that owns the Navrang has had an offer. It would be a wedding hall with parking. The grandson, who
        is thirty and kind, came up to the projection room to explain about footfall. Ojhaiya gave him the stool and
        let him look through the window. It was the evening show: a couple, some students, a row of women from the
        bangle market with their feet up.

        “He stayed until the end,” says Ojhaiya. “Then he asked me what time was the next one.” No decision has been
        taken.
      `),
    ),
  ],
});

/**
 * The figures depend on each other: of 340 letters in the headline, 289 have found their people,
 * which leaves the fifty-one of the caption. Changing any one of the three means working out the
 * others again. The quote in the second card is not taken from the running text, so removing it
 * would lose those words altogether. There is no cardHeadline or summary, which makes this a
 * sample of a story that gives only a headline and a subheadline.
 */
export const deadLetters = createStory({
  id: "letters-that-came-back",
  headline: "The postman who retired with 340 letters, and has been delivering them since",
  subheadline:
    "No such house. Gone away. Deceased. Ummer Chalakkodan thought that most of these were a matter of trying harder.",
  section: culture,
  authors: [abel],
  tags: ["Letters", "Kerala", "Memory"],
  publishedAgo: days(38),
  picture: "old-letters",
  caption: "Fifty-one to go. The red string is official issue; the glasses are his third pair since he began",
  cards: [
    card(
      text(`
        The rules say that a letter which can’t be delivered goes back to the sender, and if there is no sender, to an
        office that opens it, and if there is nothing of value inside, into a fire. On his last day at work Ummer
        Chalakkodan was told to send off a sack for the fire. He signed the form. He took the sack home.

        “I had been trained for thirty-four years to deliver letters,” he says. “One day of the opposite was too
        much.”
      `),
    ),
    card(
      text(`
        He has found 289 people so far, or their children. He starts with the stamp, then the handwriting, then the
        tea shop nearest to whatever the address may have meant. <i>To Rosamma, the house with the blue gate, near the
        old toddy shop.</i> The gate is green now and the shop is a bank. Rosamma is eighty-one. It was from a cousin,
        about a cow.

        A man in Kollivayal got his own letter back. He had written it to a girl in 1979 and been proud, for forty
        years, of not minding that she never answered. He had left off the name of the village.
      `),
      quote(
        "I don’t read them. I only watch them being read. It is a better pension than the other one.",
        "Ummer Chalakkodan, postman",
      ),
    ),
    card(
      text(`
        He did ask himself whether he was breaking a law. A former colleague looked it up: he was, slightly. She then
        drove him to eleven addresses in her car.

        At the bottom of the sack is one that he can’t do. There is no name, no house and no village, only a stamp
        with a lighthouse, and on the back, in a child’s capitals: <b>REPLY SOON</b>. He keeps it on the table. He
        has, he admits, written a reply.
      `),
    ),
  ],
});

/**
 * The daily earnings in the big fact are worked out from the text beside it: 5,200 rupees for 46
 * days is 113.04, shown as ₹113. The 14,000 rupees are the selling price and play no part in that
 * sum. The 46 days also stand in the headline, so a new figure has to be entered there, in the
 * text and in the result. The seventh parrot links all three cards: it is woven in the first,
 * where the copies also show it, and counted aloud in the last.
 */
export const loomAndCopy = createStory({
  id: "loom-and-the-copy",
  headline: "It takes her 46 days to weave the sari. It takes them four hours to copy it",
  subheadline: "A weaver in Telangana hid a mistake in her border, and then went shopping.",
  section: culture,
  authors: [nooria],
  tags: ["Handloom", "Craft", "Telangana"],
  publishedAgo: days(131),
  picture: "loom-weaver",
  caption: "There are 5,800 threads in the warp. One of them, near the left edge, is deliberately wrong",
  cards: [
    card(
      text(`
        Every seventh parrot on Yadamma Kolanupaka’s border looks the wrong way. She began it two years ago. You have
        to know the pattern well to see it. You have to know nothing at all to copy it.

        Last Diwali she took a bus to the city, walked into the largest silk shop she could find, and asked for
        something with parrots. The salesman unrolled eleven saris, “pure handloom, madam, one old lady makes them”.
        She counted along the border with her finger. One, two, three. The seventh parrot looked the wrong way on
        every one of them.
      `),
    ),
    card(
      text(`
        Hers takes 46 days and sells for 14,000 rupees, of which 5,200 are hers. The copy is printed on polyester in
        four hours and was marked at 3,999. The law keeps certain patterns for hand looms. There are eleven inspectors
        for the whole state, and their office told us they had found “no violation in the period”.
      `),
      bigFact("₹113", "What Yadamma earns for a day at the loom"),
    ),
    card(
      text(`
        She didn’t go to the inspectors. She went to her niece, who has a phone and a sense of timing. Their video
        shows a sari, a finger, and a voice that counts to seven. It has been watched by more people than live in the
        district.

        The shop has withdrawn its parrots. Orders for the real ones run to two years. Yadamma has taken on four
        girls, and taught them the border, and has told each of them, separately, where to put a mistake of her own.
      `),
    ),
  ],
});

/**
 * The middle card holds nothing but a gallery, so this story covers a card without any text. Its
 * four pictures follow the calendar, from July through September and December to the night before
 * the festival, and each caption opens with its moment, so changing their order would break the
 * sequence. Each image is given a credit as a third argument, which the images in the other
 * stories here leave out. The pictures are named by the same kind of key as the main picture:
 * "loom-weaver" serves here and also as the main picture of the story about the loom.
 */
export const kiteMakers = createStory({
  id: "kite-makers-rooftops",
  headline: "For one week of the year, the city looks up",
  subheadline:
    "A family in Gujarat makes 90,000 kites so that they can all be lost in two days. We went up to their roof.",
  section: culture,
  authors: [abel],
  tags: ["Festivals", "Craft", "Gujarat", "Pictures"],
  publishedAgo: days(74),
  picture: "kite-festival",
  caption: "Aamena Patangwali, nine, flies only kites with a fault. The good ones are for customers",
  cards: [
    card(
      text(`
        A kite is two sticks, a square of paper and a bad idea about the wind. That is how Yusuf Patangwala explains
        it to the children who come to watch. His family has been at it for five generations, eleven months a year, in
        two rooms that smell of rice glue.

        Each kite passes through seven pairs of hands and earns the house about a rupee and a half. It will live, on
        average, for eleven minutes.
      `),
    ),
    card(
      gallery(
        image(
          "monsoon-street",
          "July. Nobody thinks of kites but the Patangwalas, who must keep 40,000 sheets of paper dry",
          "Abel Kurivath / Kestoria",
        ),
        image(
          "loom-weaver",
          "September. The string is wound by a weaver next door, plain cotton since the family gave up powdered glass",
          "Abel Kurivath / Kestoria",
        ),
        image(
          "farmer-market",
          "December. The first kites are sold from between the vegetables, by the hundred",
          "Abel Kurivath / Kestoria",
        ),
        image(
          "street-food",
          "The night before. No one sleeps, and someone has to feed them",
          "Abel Kurivath / Kestoria",
        ),
      ),
    ),
    card(
      title("The string"),
      text(`
        They stopped coating their string with glass four years ago, after a kite came down over a flyover. It cost
        them a third of their customers. In the second year Yusuf’s daughter painted a small bird on every kite with
        safe string. Those now sell first.

        On the evening of the second day the roof is quiet. There are kites in the trees, on the wires and in the
        temple flag. Yusuf looks at them without regret. “If they came back,” he says, “what would we do in February?”
      `),
    ),
  ],
});
