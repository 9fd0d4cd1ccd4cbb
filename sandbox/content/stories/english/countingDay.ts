/*
 * Sample live blog that is still running, with entries on both sides of the present. Ages are
 * counted back from now, so a positive one is already past and a negative one lies ahead. Eight
 * entries are there from the start, and twelve more become due over the following minutes. The
 * list runs from the latest to the oldest, so the events have to be read from the bottom up. Key
 * events carry a title of their own, plain live entries don't, and one card is put together by
 * hand to combine an age with newsletters.
 */
import { newsletters } from "../../../../data/config/outlet";
import { bigFact, image, quote, text, title } from "../../builders/elements";
import { cardWithNewsletters, keyEvent, createStory, liveEntry } from "../../builders/story";
import { hours, minutes } from "../../builders/time";
import { gurveer, harish } from "../../people";
import { politics } from "../../sections";

/**
 * Ages must keep falling in time down the list, from -minutes(12) to hours(5.8), or the
 * latest-first order breaks. Five minutes after the start, the entries from -minutes(1) to
 * -minutes(5) are due, which makes 13 in all. updatedAgo matches the newest entry that is already
 * past, at three minutes, and publishedAgo lies just before the oldest. Later entries build on
 * earlier ones: the tie in Ward 9 leads to the draw, and then to the question of the tiffin. The
 * newsletter card spreads its content after addedAgo, so an addedAgo within that content would win
 * over the 47 minutes.
 */
export const countingDay = createStory({
  id: "counting-day",
  template: "live-blog",
  headline: "Counting day, live: 214 town councils, and a ward that was won from a tiffin box",
  cardHeadline: "Live: 214 town councils are being counted",
  subheadline:
    "Results from Maharashtra’s small-town polls as they come in, with our reporters in four counting halls.",
  summary: "The smallest elections have the loudest counting halls.",
  section: politics,
  authors: [gurveer, harish],
  tags: ["Elections", "Local government", "Maharashtra"],
  publishedAgo: hours(6),
  updatedAgo: minutes(3),
  picture: "ballot-box",
  caption:
    "More than 3.1 million people were entitled to vote. Some wards were decided by fewer votes than there are in a wedding party",
  metadata: { "is-closed": false },
  cards: [
    // These entries appear one by one, each a minute after the last, once the story has been requested.
    keyEvent(
      -minutes(12),
      title("The last sheet is signed"),
      text(`
        All 4,312 wards are counted, and the officer in Dhamanpeth has asked for his fans back. Women hold 2,247 seats.
        The drains have a clear majority. Thank you for staying with us. We are going to find Ramakant Thosarkar, while
        there is milk.
      `),
    ),
    liveEntry(
      -minutes(11),
      text(
        "Four wards left. In one of them both candidates have gone home, and the officer is reading the result to a dog.",
      ),
    ),
    liveEntry(
      -minutes(10),
      text(`
        <b>Andhargaon.</b> The new chairwoman has been carried once round the hall. She asked to be put down near the
        blocked drain, and is now standing beside it, pointing.
      `),
    ),
    keyEvent(
      -minutes(9),
      title("Dhamanpeth elects a bus conductor"),
      text(`
        Vimal Gadekot has driven past this town hall for twenty-two years. “It never was my stop,” she says. She won by
        418 votes, and gave each of her voters a ticket to the counting hall. They are valid until tonight.
      `),
    ),
    liveEntry(
      -minutes(8),
      text("A correction: the kettle has 31 votes more than the umbrella, not 13. The umbrella has rung us up."),
    ),
    liveEntry(
      -minutes(7),
      text(`
        <b>Harish, in Andhargaon:</b> The power is out. They are counting by the light of the television crews, who have
        never been so welcome.
      `),
      image("newsroom", "Our desk has power. It has sent Harish its sympathy"),
    ),
    keyEvent(
      -minutes(6),
      title("The oldest candidate wins"),
      text(`
        Yamunabai Korhade is ninety-one and has stood in every election since there were any. This is the first that
        she has won. She would like it to be known that she isn’t tired.
      `),
      quote("I kept the speech. I only had to change the price of onions.", "Yamunabai Korhade, Ward 4"),
    ),
    liveEntry(-minutes(5), text("Tea has reached Kolhivade. Counting is suspended for as long as it is hot.")),
    liveEntry(
      -minutes(4),
      text(`
        Velhekar may keep the tiffin. The driver’s wife has telephoned the returning officer and settled it. There is a
        condition about Thursdays.
      `),
    ),
    keyEvent(
      -minutes(3),
      title("A ward of eleven voters is decided"),
      text(`
        Ward 17 of Bhirdewadi lies on an island, and everybody there is related. The result is 6 to 5. The ferry back
        was very quiet, our reporter says, and seemed to take longer than usual.
      `),
    ),
    liveEntry(
      -minutes(2),
      text("The fans in Dhamanpeth are on again. A search for forty-one slips has begun, and everybody may join."),
    ),
    liveEntry(
      -minutes(1),
      text("<b>Dhamanpeth.</b> The warm hall has a result at last: the tea seller’s cousin, who ran with a ladle."),
    ),
    liveEntry(
      minutes(3),
      text(`
        <b>Dhamanpeth.</b> The last two ballot units have gone up to the table. The returning officer has asked for
        the fans to be switched off so that the slips stop flying about. Nobody has left, and it is now very warm.
      `),
    ),
    liveEntry(
      minutes(14),
      text(`
        <b>Velhekar wins the draw.</b> She has taken the slip and is asking whether she may keep the tiffin as well.
        It belongs to the driver. He is thinking about it.
      `),
    ),
    keyEvent(
      minutes(19),
      title("Ward 9 is a tie"),
      text(`
        It has happened. After two recounts, Sharayu Velhekar and Anant Bhorkade both stand at 612 votes in Ward 9 of
        Kolhivade. The rule is old and clear: the officer draws lots.

        There is no box for the lots, so they are using a steel tiffin. The officer’s driver, who belongs to no party
        and lives in another district, will put in his hand.
      `),
    ),
    {
      addedAgo: minutes(47),
      ...cardWithNewsletters(
        [newsletters.english.title, newsletters.hindi.title],
        image(
          "newsroom",
          "Our results desk. The board on the wall is done with chalk, because chalk has never needed an update",
        ),
        text(`
          A note on our numbers. We count a ward only when the officer has signed the sheet, so we are slower than the
          banners on television. At this moment that means 1,906 of 4,312 wards.
        `),
      ),
    },
    keyEvent(
      hours(1.4),
      title("Women lead in more than half of the wards"),
      text(`
        Half the seats are reserved for women. So far women have won 54 in every hundred, which means that some are
        winning the open seats too: 88 of them by our count, against 31 last time.

        In Bhirdewadi the new council will have fourteen women and three men. One of the three has just been asked by
        a television crew who will look after his children.
      `),
      bigFact("88", "Women who have so far won seats that were not reserved for them"),
    ),
    liveEntry(
      hours(2.2),
      text(`
        <b>Harish Dumrewal, in Andhargaon:</b> The drains are winning. I have read forty-three leaflets on the floor
        of this hall. Drains appear in thirty-nine, roads in thirty-five, national pride in two.
      `),
      quote(
        "You can’t drive a flyover to the toilet.",
        "A first-time candidate in Andhargaon, explaining her manifesto",
      ),
    ),
    keyEvent(
      hours(3.5),
      title("First result: a tea seller, by 31 votes"),
      text(`
        Ramakant Thosarkar has won Ward 2 of Dhamanpeth. He ran without a party, and his symbol was a kettle. He owns
        four. Tea at his stall is free until the milk runs out, which will be in about ten minutes.
      `),
    ),
    liveEntry(
      hours(5.8),
      text(`
        Good morning. Counting has begun in 214 towns. These councils look after water, drains, street lights, markets
        and cremation grounds, in short, most of what goes wrong before breakfast. We’ll be here until the last sheet
        is signed.
      `),
    ),
  ],
});
