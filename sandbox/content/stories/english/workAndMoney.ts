/*
 * Builds four English long reads about land, labour, housing and transport, each by one
 * createStory call that runs when the module loads. The element calls nested in an entry run
 * first, their results go into cards, and the cards reach createStory as an ordered array beside
 * the headline, section, authors and picture. Reading order is therefore array order, both for the
 * cards and for the elements inside a card. Publication times are passed as ages through days()
 * and hours(), so there are no calendar dates to keep up. The stories share imported builders,
 * people and sections but don't refer to one another, so one can be edited alone.
 */
import { bigFact, blurb, quote, table, text, title } from "../../builders/elements";
import { card, cardWithAppeal, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { harish, jeevan, lalsangi, nooria } from "../../people";
import { economy, explained, groundReports, justice, technology } from "../../sections";

/**
 * The big fact is worked out from two numbers in the text beside it: 2,300 hectares at 41,000
 * rupees each is 94,300,000 rupees, or 9.43 crore, shown as 9.4. Change the area or the rent and
 * the big fact has to change too, since nothing here calculates it. The strings given to text()
 * are template literals, so they carry their line breaks and indentation with them, and a blank
 * line stands between paragraphs. Inline emphasis is written as markup inside the string. The age
 * of 1.8 days comes to 43.2 hours, since the time helpers are given fractions.
 */
export const solarAndSheep = createStory({
  id: "solar-and-sheep",
  headline: "The sun pays rent here. The shepherds want to know to whom",
  subheadline:
    "A solar park in western Rajasthan stands on land that the map calls waste. Four thousand sheep disagree.",
  summary: "On paper the land was empty. On foot it took two days to cross.",
  section: economy,
  otherSections: [groundReports, technology],
  authors: [harish],
  tags: ["Solar power", "Land", "Rajasthan"],
  publishedAgo: days(1.8),
  picture: "solar-field",
  caption: "A cleaner on his round at the park in Thalsar. The dust comes back by Thursday",
  cards: [
    card(
      text(`
        Bhoparam Rebasar can tell you what grows under the solar panels at Thalsar, because he has looked through the
        fence. <i>Sewan</i> grass, knee-high, the best in ten years. The panels give it shade, and the men who wash
        them give it water.

        “It is a very good pasture,” he says. “They have made a very good pasture and locked it.”
      `),
    ),
    card(
      text(`
        The park covers 2,300 hectares. The revenue map has them down as <i>banjar</i>, barren, a word that came with
        a land survey of more than a century ago and meant, strictly, land that paid no tax. Herders from nineteen
        villages had used it in turn, by an arrangement so old that nobody had thought of writing it down.

        The company pays the state a yearly rent of 41,000 rupees for each hectare. None of it reaches the nineteen
        villages, since no one there owned anything. Fifty-three men have been taken on as guards. Their job is to
        keep out sheep.
      `),
      bigFact("9.4 crore rupees", "Rent that the land earns in a year, now that it is no longer called barren"),
    ),
    card(
      text(`
        At one end of the park a site manager, Kritika Joshwal, has tried something. Grass that grows tall throws
        shadows on the panels, and cutting it cost her eleven lakh rupees a year. Last season she left a gate open at
        dawn. Bhoparam’s sheep went in, ate the problem, and came out.

        It isn’t allowed. It isn’t quite forbidden either: the safety manual, she found, mentions goats, dogs and
        camels. She has asked head office for a ruling and hopes it will take its time.
      `),
    ),
  ],
});

/**
 * The id differs from the exported name, so a search for one won't find the other: code imports
 * riceForWages, while the story itself carries "tea-garden-rice". Neither a subheadline nor a
 * summary is passed, which makes this the entry to look at when a change touches how stories
 * without them are handled. Two authors are listed, and the array keeps them in the order given.
 * In the second card the quote comes after the text that introduces Sumitra and her exercise
 * books, so moving it up would have her speak before the reader knows what is being written down.
 */
export const riceForWages = createStory({
  id: "tea-garden-rice",
  headline: "In this tea garden, the week’s wage is a sack of rice and a promise",
  section: economy,
  otherSections: [groundReports],
  authors: [jeevan, lalsangi],
  tags: ["Tea", "Work", "Assam"],
  publishedAgo: days(13),
  picture: "tea-garden",
  caption:
    "Second flush at Dhulijan. Leaves wait for nobody: a bush that isn’t plucked for three weeks turns back into a tree",
  cards: [
    card(
      text(`
        The manager of Dhulijan Tea Estate left on a Sunday, in the white car, with the dog. That was how Sumitra
        Telenga knew. “For a meeting, you don’t take the dog.”

        He had locked the office and left a notice about “temporary suspension of work”. On Monday the siren didn’t
        go. At seven, 842 people stood at the muster ground all the same, holding their baskets, and looked at one
        another.
      `),
    ),
    card(
      text(`
        What happened next has no name in company law. The women went out and plucked. They know the sections by
        heart, and which one is ready. Somebody’s nephew started the withering fans. An old head clerk came out of
        retirement with his own ledger.

        They sell green leaf to a factory down the road at eleven rupees a kilo. It pays for rice, for the ambulance
        driver, and for diesel. It doesn’t pay a wage. Every Saturday Sumitra writes down what each person is owed, at
        the legal rate, and each person signs. She is on her fourth exercise book.
      `),
      quote(
        "If it is never paid, at least it is written. My mother’s was never even written.",
        "Sumitra Telenga, who has plucked for 26 years",
      ),
    ),
    card(
      text(`
        The owner, a firm with an address above a shoe shop, owes 6.2 crore rupees to the workers’ provident fund,
        according to the fund. A buyer came in March and liked the bungalow. The labour commissioner has held four
        hearings. The firm’s lawyer came to one and asked for time.

        Under the rules, an estate that is abandoned may be leased to its workers. It has been done with two gardens
        in forty years. The form needs the signature of the owner.
      `),
    ),
  ],
});

/**
 * The step numbers fit the headline: 252 steps to the fourteenth floor is 18 a floor, which puts
 * step 90 at the fifth and step 144 at the eighth, while step 201 falls between floors. Keep them
 * in proportion if the floor changes. The count of thirty-eight families stands in both the
 * subheadline and the second card's title. That card's blurb repeats a sentence of its text word
 * for word, curly quotation marks included, and is a separate string, so an edit to one must be
 * made in the other. The second card is also the one that opens with a title.
 */
export const unfinishedTower = createStory({
  id: "tower-without-a-lift",
  headline: "They bought the fourteenth floor. The lift was to follow",
  subheadline:
    "Thirty-eight families have moved into a tower that does not officially exist. They have a roster for carrying water, and a choir.",
  summary: "When the builder vanished, the buyers moved in.",
  section: economy,
  otherSections: [groundReports, justice],
  authors: [nooria],
  tags: ["Housing", "Cities", "Haryana"],
  publishedAgo: days(16),
  picture: "housing-towers",
  caption: "Tower C at dusk. You can tell who has moved in by the washing",
  cards: [
    card(
      text(`
        There are 252 steps to Aparna Sethmal’s flat and she knows most of them personally. Step 90 is where her
        father rests. Step 144 has a plant. On step 201 somebody has written, in chalk, <i>you have come this far</i>.

        She paid 46 lakh rupees for the flat eleven years ago. The builder, a company called Meadowlight Homes,
        stopped answering the phone in the seventh year. In the tenth, paying both rent and a loan, she did a sum that
        a lot of people in Tower C have done. Then she bought a torch and moved in.
      `),
    ),
    card(
      title("A republic of thirty-eight families"),
      text(`
        Legally the tower isn’t a building, it is a “project”. It has no completion certificate, so no water
        connection, so no address. Letters come care of the tea stall.

        Everything else has had to be invented. Water comes by tanker and goes up by pulley. Each floor sends one
        adult to the Saturday rota. A retired naval cook on the sixth does dinner for anyone with a fever. The choir
        began because the stairwell has such a good echo.
      `),
      blurb("Legally the tower isn’t a building, it is a “project”."),
    ),
    card(
      text(`
        The insolvency court has the builder’s books. On its list of people to be paid, banks come first. Home buyers
        come after the company that supplied the brochure.

        The families have asked for something smaller than justice: to be allowed to finish the lift themselves. They
        have the quote, 23 lakh rupees, and most of the money. What they need is the owner’s consent, and the owner is
        a file.

        Aparna’s father turned eighty in December. They carried him down for the party in a dining chair, four men at
        a time, changing at the landings. He waved.
      `),
    ),
  ],
});

/**
 * The first argument of cardWithAppeal is a string for the appeal, and the card's elements follow
 * it; a plain card() starts with its elements. In table() the first array holds the column
 * headings and each later array is one commuter, so every row needs four cells in the same order.
 * The headline's 19 and 40 minutes come from the curtain maker's row, and the six rows match the
 * six commuters in the subheadline. The paragraph after the table leans on its last row, where the
 * software tester has the shortest way to the station, 9 minutes, and the highest daily cost,
 * ₹215.
 */
export const lastMileMetro = createStory({
  id: "metro-last-mile",
  headline: "The metro takes 19 minutes. Getting to it takes 40",
  subheadline:
    "We followed six commuters from door to door with a notebook, and added up what the ticket doesn’t show.",
  section: economy,
  otherSections: [explained],
  authors: [jeevan],
  tags: ["Cities", "Transport", "Work"],
  publishedAgo: hours(2.7),
  picture: "city-metro",
  caption: "The elevated line at Veerabagh. Below it runs the road that the line was meant to empty",
  cards: [
    card(
      text(`
        Rehana Qadmir, who hems curtains for a living, travels on a train so cool and quiet that she has learnt to
        sleep standing up. It is the best part of her day. It lasts nineteen minutes.

        Before it come a lane without a pavement, a shared auto that leaves when it has eleven people in it, and a
        footbridge with ninety-six steps, because the road below was widened for the metro. After it comes most of
        that again, the other way round.
      `),
    ),
    cardWithAppeal(
      "independent media",
      table(
        ["Commuter", "On the train", "Getting there", "Cost a day"],
        ["Curtain maker", "19 min", "40 min", "₹94"],
        ["Bank guard", "26 min", "55 min", "₹110"],
        ["Student", "31 min", "22 min", "₹62"],
        ["Ward nurse", "12 min", "47 min", "₹88"],
        ["Cook", "24 min", "71 min", "₹126"],
        ["Software tester", "33 min", "9 min", "₹215"],
      ),
      text(`
        The software tester takes a taxi to the station. He was the only one of the six who had been asked what he
        thought, in a survey that was sent round by app.

        The city has spent 14,000 crore rupees on the line. In the same years its bus fleet went from 6,100 to 3,700.
        A transport planner, Dr Leena Chakravel, says the mistake has a name in her trade: building the river and
        forgetting the rain.

        A bus every ten minutes to each of the 31 stations would cost about as much, in a year, as one and a half
        kilometres of track. It would also, she says, fill the trains, which at noon are nearly empty, very clean, and
        on time.
      `),
    ),
  ],
});
