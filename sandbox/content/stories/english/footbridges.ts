/*
 * Generates a register of 312 bridges by arithmetic and builds a long illustrated report around
 * it. Place names are combined from two word lists, each place is given a finding, and the
 * resulting rows are spread into the table in the last card. The constants are evaluated from top
 * to bottom on import, so the lists must stay above the register and the register above the story.
 * Nothing is random, so the table comes out the same on every load. The totals quoted in the prose
 * and the chart are typed by hand and have to match the generated rows.
 */
import {
  alsoRead,
  answer,
  callToAction,
  attachment,
  bigFact,
  blockquote,
  blurb,
  brokenEmbed,
  gallery,
  image,
  delayedChart,
  socialPost,
  question,
  quiz,
  quote,
  references,
  soundPlayer,
  summary,
  table,
  text,
  title,
  video,
  videoFrame,
} from "../../builders/elements";
import { card, cardWithNewsletters, createStory } from "../../builders/story";
import { hours } from "../../builders/time";
import { lalsangi } from "../../people";
import { groundReports, politics } from "../../sections";

/**
 * There are 24 beginnings, separated by single spaces. A doubled or trailing space would make
 * split return an empty string, which would count as one more beginning and add 13 rows.
 */
const nameBeginnings =
  "Ruvo Sheke Tomi Vela Zhani Khoru Lemba Mishu Nokra Pelu Thoru Yemi Avosa Bhoru Chemi Dovi Hemlo Jutso Keloma Lorisa Mopi Nyasu Ochi Sungo";
/**
 * These 13 endings multiply with the 24 beginnings, so adding or dropping one changes the register
 * by 24 rows.
 */
const nameEndings = "ma tso ngba ri phu khel shi ru ya chu mok den ra";
/**
 * The beginnings form the outer loop, so the names come in runs of 13: Ruvoma, Ruvotso, Ruvongba
 * and so on, then Shekema. 24 times 13 gives exactly 312, the last running total in findings, and
 * the two must stay equal. With more names the highest ranks would find no entry; with fewer, the
 * findings at the end of the list would drop out.
 */
const placeNames = nameBeginnings.split(" ").flatMap((village) => nameEndings.split(" ").map((part) => village + part));

/** The reporters' findings. The numbers are running totals: 197 places have a bridge, the next 54 only planks. */
const findings = [
  [197, "A bridge"],
  [251, "Planks, no cables"],
  [283, "A rope"],
  [301, "Nothing"],
  [308, "A road bridge, older"],
  [311, "A photograph of a bridge"],
  [312, "A cowshed"],
] as const;

/**
 * The length runs from 12 to 60 metres and the sum from 2.1 to 8.0 lakh, both stepping by a fixed
 * amount and wrapping round, so neighbouring rows differ. Row 3, where i is 2, gets 12 + 34 = 46 m
 * and 2.1 + 1.4 = 3.5 lakh. The cells are all strings, and toFixed(1) keeps one decimal even for a
 * whole number, as in row 18 with 8.0.
 */
const register = placeNames.map((place, i) => {
  // Scatters the findings over the list instead of leaving them in blocks. Because 131 and 312
  // have no common factor, the ranks are a reordering of 0 to 311 with no repeats, and that is
  // what makes the counts come out exactly as findings states them. A multiplier sharing a factor
  // with the length, such as 130, would repeat some ranks and skip others.
  const rank = (i * 131 + 7) % placeNames.length;
  // Takes the first entry whose running total is above the rank, so findings must stay in
  // ascending order. For i = 2 the rank is 269, which is past 197 and 251 but below 283, giving “A
  // rope”. The comparison is strict because ranks start at 0: rank 196 is the last bridge and 197
  // the first with planks. The empty defaults cover a find without a match, which can't happen
  // while ranks stay below 312.
  const [, finding = ""] = findings.find(([upTo]) => rank < upTo) ?? [];
  return [
    String(i + 1),
    place,
    `${12 + ((i * 17) % 49)} m`,
    `₹${(2.1 + ((i * 7) % 60) / 10).toFixed(1)} lakh`,
    finding,
  ];
});

/**
 * The chart's figures are the differences between the running totals in findings, with the last
 * three groups joined: 7 + 3 + 1 gives the 11 under “Something else”. Its percentages are rounded
 * from 312, so 197 becomes 63. In alsoRead, “vaccine-box-bridge” is the id of vaccineBridge in
 * healthAndSchool.ts, and renaming it there means changing it here. The names summary and alsoRead
 * are also imported builders, so writing either as a shorthand property would pass the function
 * itself. updatedAgo has to be smaller than publishedAgo, or the update would come before
 * publication.
 */
export const footbridges = createStory({
  id: "three-hundred-and-twelve-footbridges",
  headline: "The state built 312 footbridges. We went to cross them",
  cardHeadline: "312 footbridges, crossed one by one",
  subheadline:
    "One hundred and ninety-seven are where the register says. Of the others, some are a rope, three are a photograph, and one is a cowshed.",
  section: groundReports,
  otherSections: [politics],
  authors: [lalsangi],
  tags: ["Roads", "Villages", "Right to information"],
  publishedAgo: hours(9),
  updatedAgo: hours(1.2),
  picture: "mountain-road",
  caption: "The bus goes as far as the road does. From here it is four hours to the first bridge, if it is there",
  alsoRead: ["vaccine-box-bridge", "the-hill-with-one-bar"],
  cards: [
    card(
      summary(
        "A register of 312 footbridges, five months, two pairs of boots. What we found at the far end of each path, with the whole list, the papers and the sound of the planks.",
      ),
      text(`
        A footbridge in these hills is a simple thing: two cables, some planks, and somebody who has stopped being
        afraid. In eleven years the works department of two northern districts has paid for 312 of them. We know,
        because it wrote them all down.

        The register came to us after fourteen months and three appeals, as forty-six photographed pages. It gives each
        bridge a number, a length and a sum. It does not say how to get there. So we asked at tea stalls, and walked.
      `),
      video("kstBridge01"),
      text(`
        We were generous. If a person could reach the other bank dry, with a child on one arm, it was a bridge. Number
        88, in the film, passed. The child was lent to us by her grandmother, who crossed first and laughed.
      `),
    ),
    card(
      title("What stands there"),
      delayedChart(
        "Of 312 bridges in the register",
        ["A bridge", "197", 63],
        ["Planks, no cables", "54", 17],
        ["A rope", "32", 10],
        ["Nothing", "18", 6],
        ["Something else", "11", 4],
      ),
      gallery(
        image("health-worker", "Number 14. The vaccine box goes first, because it can’t swim"),
        image("forest-path", "Number 51. The path to it is excellent, and ends at the water"),
        image("phone-tower", "Number 203 was found by telephone. The telephone was found by climbing"),
      ),
      bigFact("₹9.6 crore", "Paid for footbridges that nobody could walk across when we came"),
    ),
    card(
      title("The engineer who counts from his desk"),
      text(`
        Executive engineer Temjen Lorisong has signed for 260 of the bridges. He received us with biscuits and the
        original register, which is larger than his table.
      `),
      question("How do you check that a bridge has been built?"),
      answer("The contractor submits a photograph."),
      question("Three of the photographs show the same bridge."),
      answer("It is a very good bridge."),
      question("Have you crossed any of them yourself?"),
      answer(`
        My post has had no vehicle since 2019. I have asked for one in writing. The reply says that most of the sites
        can only be reached on foot, and that a vehicle is therefore not required.
      `),
      quote("It is a very good bridge.", "Temjen Lorisong, on the one that appears in three photographs"),
      socialPost(
        "All 312 footbridges are in public use. Another promise kept! 🌉",
        "District Works Department, after our first letter",
      ),
    ),
    card(
      title("How a bridge sounds"),
      text(`
        People who cross every day don’t look at the planks. They listen. A dry bridge knocks, a wet one hums, and a
        rotten one says nothing at all. Abel Kurivath recorded thirteen of them.
      `),
      soundPlayer(
        "Number 14, dry, a man with a gas cylinder",
        "Number 51, from below",
        "Number 88, a class of eleven",
        "Number 102, after rain",
        "Number 120, a goat",
        "Number 203, nobody, wind",
        "Number 230, a wedding",
        "Number 266, the same wedding, returning",
        "Number 301, two planks fewer than yesterday",
        "Number 304, the contractor, counting",
        "Number 309, a bicycle with opinions",
        "Number 311, a photograph, rustling",
        "Number 312, four cows",
      ),
    ),
    card(
      title("The opening, and the day after"),
      text(`
        Bridge 230 was opened by a minister in March. He cut a ribbon, made a speech on each bank and used the road in
        between. The department’s own film leaves out the road.
      `),
      videoFrame("dailymotion", "kstOpening1"),
      text("Robin Hemkar went back the next morning with a camera of ours."),
      videoFrame("vimeo", "kstMorning1"),
      blockquote(
        "The structure is to be treated as complete on the date of payment, whatever its condition on that or any other date.",
        "Works manual, section 41",
      ),
      quiz("bridge"),
    ),
    card(
      text(`
        In Sungoden, the village of the cowshed, nobody had asked for a bridge. The stream there can be stepped over.
        What they had asked for was a cowshed, and the block officer, Apong Yemisu, had looked for a head of account
        that had money in it.

        “It has two cables,” he said. “The cows are tied to them.”
      `),
      blurb("It has two cables. The cows are tied to them."),
      references(
        { name: "Footbridge register", description: "Works department, obtained under the right to information" },
        { name: "Works manual, section 41", description: "Read at the department’s library, on foot" },
      ),
      alsoRead(),
      callToAction("Boots, buses and fourteen months of letters: readers paid for this report."),
    ),
    cardWithNewsletters(
      ["Kesto Digest"],
      title("The whole list"),
      text(`
        Every bridge in the register, in its order. If you live near one and we are wrong, write to us. Eleven people
        have, and four bridges have moved from “nothing” to “a rope”.
      `),
      table(["No.", "Village", "Length", "Paid", "What we found"], ...register),
      attachment("Footbridge register, 46 pages.pdf"),
      attachment("The department’s reply.pdf"),
      text("The department has a map of its own. It was working when the minister opened it."),
      brokenEmbed(),
    ),
  ],
});
