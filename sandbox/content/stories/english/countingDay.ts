import { newsletters } from "../../../../data/config/outlet";
import { bigFact, image, quote, text, title } from "../../desk/elements";
import { cardWithNewsletters, keyEvent, story, update } from "../../desk/story";
import { hours, minutes } from "../../desk/time";
import { gurveer, harish } from "../../people";
import { politics } from "../../sections";

export const countingDay = story({
  id: "counting-day",
  template: "live-blog",
  headline: "Counting day, live: 214 town councils, and a ward that was won from a tiffin box",
  home: "Live: 214 town councils are being counted",
  subheadline:
    "Results from Maharashtra’s small-town polls as they come in, with our reporters in four counting halls.",
  summary: "The smallest elections have the loudest counting halls.",
  section: politics,
  by: [gurveer, harish],
  tags: ["Elections", "Local government", "Maharashtra"],
  published: hours(6),
  updated: minutes(3),
  picture: "ballot-box",
  caption:
    "More than 3.1 million people were entitled to vote. Some wards were decided by fewer votes than there are in a wedding party",
  metadata: { "is-closed": false },
  cards: [
    update(
      minutes(3),
      text(`
        <b>Dhamanpeth.</b> The last two ballot units have gone up to the table. The returning officer has asked for
        the fans to be switched off so that the slips stop flying about. Nobody has left, and it is now very warm.
      `),
    ),
    update(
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
      added: minutes(47),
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
    update(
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
    update(
      hours(5.8),
      text(`
        Good morning. Counting has begun in 214 towns. These councils look after water, drains, street lights, markets
        and cremation grounds, in short, most of what goes wrong before breakfast. We’ll be here until the last sheet
        is signed.
      `),
    ),
  ],
});
