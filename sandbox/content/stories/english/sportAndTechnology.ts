/*
 * Builds a cricket story, a data-centre story with a chart and a story about phone signal. Each is
 * a draft passed to createStory at import, with its cards listed in reading order. The chart is
 * the one piece made by code: thirstChart maps three rows to HTML bars in a string, and
 * thirstyCloud hands that string to embed. Both are constants evaluated from top to bottom, so the
 * chart has to stay above the story that reads it. The other two stories need nothing from the
 * module but its imports.
 */
import { bigFact, embed, quote, text } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { abel, jeevan, lalsangi } from "../../people";
import { environment, groundReports, sport, technology } from "../../sections";

/**
 * The cards follow the season, from the dry lake through the league to the rain that ends it, so
 * their order carries the story. The quote's second argument holds name, role and place in one
 * string; there is no separate field for them in the call. Apostrophes and quotation marks in the
 * copy are the curly kind, which need no escape here, while a straight double quote inside a
 * double-quoted string would end it early. With a single section, otherSections is left out and
 * not passed as an empty list.
 */
export const tankBedLeague = createStory({
  id: "cricket-on-the-lake-bed",
  headline: "When the lake dries, the league begins",
  subheadline:
    "For ten weeks a year a reservoir in Karnataka is the best cricket ground in four districts. The girls got there first.",
  section: sport,
  authors: [abel],
  tags: ["Cricket", "Girls", "Karnataka"],
  publishedAgo: hours(9),
  picture: "cricket-ground",
  caption: "Evening session on the bed of Hosakere tank. A six that reaches the sluice gate counts as eight",
  cards: [
    card(
      text(`
        The pitch report for Hosakere is given by a heron. While it can still stand with wet feet at deep square leg,
        there is no play. This year it left on a Tuesday. By Wednesday noon Chaitra Hulimani, thirteen, had walked out
        to the middle with a mallet and six stumps, and claimed the lake.

        That is the only rule about the ground. Whoever puts in the first stumps has it for the season. For thirty
        years it had been the boys.
      `),
    ),
    card(
      text(`
        There are nine teams now, from eleven villages, with a table chalked on the wall of the pump house. The clay
        is flat as a plate and cracks as it dries, so that by the sixth week a good length ball may go anywhere. It
        makes for patient batters. Two girls from Hosakere are in the state’s under-15 squad. On grass, their coach
        says, they look almost bored.

        The boys play too. They have the far end, near the buffaloes, and a fixture against the girls on the last
        Sunday. They have lost it three years in a row, and have asked for a neutral umpire.
      `),
      quote("We don’t hate the rain. We only ask it to let us finish the over.", "Chaitra Hulimani, captain, Hosakere"),
    ),
    card(
      text(`
        In May the sky goes dark over the western bund, and everyone watches it between balls. The final is never on a
        fixed date. It is played when the old men say that there are three days left. Twice they have been wrong, and
        the trophy was presented in knee-deep water.

        It is a steel water pot. The winners have to give it back full.
      `),
    ),
  ],
});

/** An embedded chart that loads no external scripts. */
const thirstChart = `<figure style="margin:0;font:15px/1.4 sans-serif;color:#222;background:#fff;padding:12px">
<figcaption style="font-weight:600;margin-bottom:10px">Litres a day, summer average</figcaption>
${[
  ["Data centre, promised", 9, "#b9c4c9"],
  ["Data centre, metered", 26, "#c8102e"],
  ["Town of Ramannaguda", 31, "#4b6b7a"],
]
  .map(
    ([name, lakh, colour]) =>
      `<div style="margin:8px 0">${name}<div style="background:${colour};height:18px;width:${Number(lakh) * 3}%"></div><b>${lakh} lakh</b></div>`,
  )
  .join("\n")}
</figure>`;

/**
 * Each bar in thirstChart is three per cent wide per lakh: 9 gives 27%, 26 gives 78% and 31 gives
 * 93%. The 34 lakh of the hottest day, quoted under the chart, would come to 102% and not fit at
 * this scale. The rows mix strings and numbers, so TypeScript sees lakh as either, and Number is
 * what lets the multiplication compile. The join puts newlines between the bars; without it the
 * array would turn into text with commas in between. 26 against 9 is about 2.9, the subheadline's
 * “nearly three times”.
 */
export const thirstyCloud = createStory({
  id: "the-cloud-is-thirsty",
  headline: "The cloud has a water meter. We read it",
  subheadline:
    "A data centre in Telangana said it would need nine lakh litres a day. In April it used nearly three times as much, and the town next door noticed.",
  summary: "Somewhere, to keep your photographs cool, a borewell is running.",
  section: technology,
  otherSections: [environment],
  authors: [jeevan],
  tags: ["Data centres", "Water", "Telangana"],
  publishedAgo: hours(2),
  picture: "data-centre",
  caption: "Aisle 14. It is kept at 24 degrees. On the day we visited it was 43 outside",
  cards: [
    card(
      text(`
        Seen from the road it is the quietest factory in the district: four white sheds, no chimney, eleven cars.
        Inside, machines are keeping other people’s holiday pictures, bank balances and quarrels. Machines that think
        get hot. This lot is cooled with water.

        When the company behind it, Nimbuvale Systems, applied for the land, its papers gave a figure of nine lakh
        litres a day. There is a meter on the pipe. It belongs to the municipality and anybody may read it, though it
        is behind a hedge.
      `),
    ),
    card(
      embed(thirstChart),
      text(`
      We read it at the same hour on 61 days from March to May. The chart shows the average. On the hottest day, 2
      May, it was 34 lakh.
    `),
    ),
    card(
      bigFact("4 days", "How often the taps ran in Ramannaguda last May, out of 31"),
      text(`
        The company does not dispute our reading. It says that it pays for every litre, at the industrial rate, and
        that it will move to recycled water “in a future phase”. The municipality says the money has paid for a new
        pump. The pump serves the data centre.

        In Ramannaguda the schoolteacher Srilatha Bonakal has made it into a lesson. Each child guesses how many
        photographs are on the phones at home. They add up, look out of the window at the white sheds, and go to fill
        the bucket. “I ask them which pictures we could do without,” she says. “They always begin with mine.”
      `),
    ),
  ],
});

/**
 * The code is good for ten minutes and the relay's record is six minutes and forty seconds, so
 * even the best run leaves just 200 seconds. That margin is what makes one delay in the second
 * card cost a payment, so the record has to stay well under the limit if either number changes.
 * The prose sits in template literals, which means that its line breaks and indentation are part
 * of the string that text receives. A backtick in the copy, or a dollar sign followed by an
 * opening brace, would need a backslash.
 */
export const bankHill = createStory({
  id: "the-hill-with-one-bar",
  headline: "The village bank is a hill with one bar of signal",
  subheadline:
    "Pensions, rations and exam results all live in a phone now. In a corner of Mizoram, the phone lives on a rock.",
  section: technology,
  otherSections: [groundReports],
  authors: [lalsangi],
  tags: ["Mobile phones", "Mizoram", "Welfare"],
  publishedAgo: days(3.4),
  picture: "phone-tower",
  caption:
    "Thangkima Sailung at the spot. A tower was promised in three elections; this one belongs to the next valley",
  cards: [
    card(
      text(`
        You leave Zawlpui by the piggery, climb for fifty minutes, and at a flat rock painted with a white cross you
        hold up your arm. The rock is called <i>bank</i>. If it isn’t raining, and you face the neighbouring state,
        you can be paid.

        Old people’s pensions are released against a code that comes by text message and is good for ten minutes. Down
        in the village there is no signal at all. So on the first of the month Zawlpui’s pensioners send up Thangkima
        Sailung, who is nineteen, with 34 telephones in a rice basket.
      `),
    ),
    card(
      text(`
        He lays them out on the rock in the order of the houses. When one buzzes, he shouts the code to a boy halfway
        down, who shouts it to a girl at the church, who runs. The record is six minutes and forty seconds. Once a
        code arrived as somebody’s cow had got into the maize, and 1,200 rupees went back to the capital.

        Nobody here is against telephones. Before them, the money came twice a year with a clerk, and was smaller by
        the time he had arrived. “The phone doesn’t drink,” says Pi Lalthuami, who is eighty-three. “But it doesn’t
        climb either.”
      `),
    ),
    card(
      text(`
        The telecom department counts Zawlpui as connected: the signal covers 62 per cent of its area. That is true.
        It covers the hill.

        Thangkima passed his exams last year and read the result up there, alone. He could have a job in town. He has
        made a rota of four for when he goes, and has repainted the cross.
      `),
    ),
  ],
});
