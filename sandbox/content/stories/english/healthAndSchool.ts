/*
 * Builds two stories about public services in remote places, one filed under health and one under
 * education, and exports them separately. Both also list groundReports as a further section, and
 * both pass their cards through createStory on import. They share no data with each other. The
 * second also reads newsletter titles from the outlet's configuration, so this module depends on a
 * file outside the story folders, and a title changed there reaches the story without an edit
 * here.
 */
import { newsletters } from "../../../../data/config/outlet";
import { bigFact, image, quote, text } from "../../builders/elements";
import { card, cardWithNewsletters, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { kamakshi, lalsangi } from "../../people";
import { education, groundReports, health } from "../../sections";

/**
 * The id is used as a reference from footbridges.ts, where it is listed under alsoRead, so it
 * can't be renamed here alone. The story has no summary field, which lastBus does have, so
 * createStory can be called without one. The headline's 48 hours of ice and nine villages return
 * in the first card, where the walk takes 31 hours and so leaves 17 to spare. The 93 per cent is
 * written once in the text and once in the bigFact, and the two need changing together.
 */
export const vaccineBridge = createStory({
  id: "vaccine-box-bridge",
  headline: "Forty-eight hours of ice, nine villages, one bridge with a gap in it",
  subheadline:
    "A vaccine box must stay between two and eight degrees. Its keeper, Malati Gomanga, must stay dry. On Wednesdays, only one of these is certain.",
  section: health,
  otherSections: [groundReports],
  authors: [kamakshi],
  tags: ["Vaccines", "Health workers", "Odisha"],
  publishedAgo: days(1.1),
  picture: "health-worker",
  caption: "Malati Gomanga on the footbridge at Talguda. The ninth plank is hers: she carries it with her",
  cards: [
    card(
      text(`
        The ninth plank of the bridge at Talguda is missing, so Malati Gomanga brings her own. It lives behind the
        health centre’s refrigerator. Every Wednesday she puts the strap of the vaccine box over one shoulder and the
        plank over the other, and sets off for nine villages.

        The ice in the box is good for 48 hours. The walk takes 31, if nobody is having a baby.
      `),
    ),
    card(
      text(`
        She has 214 children under five on her list and knows who is afraid of needles: in order, their fathers, then
        the older brothers, then the children. She doesn’t say that it won’t hurt. She says that it will hurt until
        she has counted to four, and then she counts slowly and they are ahead of her.

        In this block 93 per cent of children have had all their vaccines, against 71 for the district, which has
        roads.
      `),
      bigFact("93%", "Children fully vaccinated on the side of the river without a road"),
      quote("They trust me because they have seen me fall in.", "Malati Gomanga, health worker"),
    ),
    card(
      text(`
        Last winter the district sent a drone. It carried twenty doses over the gorge in six minutes, and everybody
        came out to clap. Then it went home. Somebody still had to find the children, and remember that the Sirka
        twins had a fever, and that their grandmother has to be asked first and thanked last.

        The drone cost nineteen lakh rupees. Malati earns 4,500 a month, with a bonus for each child that is paid, she
        says, “in its own season”. She has made one request to the department in seven years. It was for a plank.
      `),
    ),
  ],
});

/**
 * The argument rests on a few small sums. The school has eleven pupils and nine come by the bus,
 * so without it two would be left, far below the ten at which a school is merged. Closing saves 14
 * lakh rupees, but the hostel at 9 and the fire watch at 6 make 15, one more than the saving.
 * Changing any of these figures can turn the conclusion round. cardWithNewsletters takes its list
 * of titles first and the card's elements after it, and here the list has two, English before
 * Hindi.
 */
export const lastBus = createStory({
  id: "the-school-at-the-last-stop",
  headline: "If the 6.40 bus stops running, the school at the top has 23 days to live",
  subheadline: "In the hills of Uttarakhand, a timetable decides which villages still have children.",
  summary: "One bus, eleven pupils and a driver who waits.",
  section: education,
  otherSections: [groundReports],
  authors: [lalsangi],
  tags: ["Schools", "Uttarakhand", "Transport"],
  publishedAgo: hours(33),
  picture: "mountain-road",
  caption: "Bend 17 of 26. The driver sounds the horn here once for traffic and once for the school",
  cards: [
    card(
      text(`
        The 6.40 from Dhungsari is late, and it is late on purpose. At the third bend its driver, Kundan Bhatolia, has
        seen a small red jersey running down through the terraces. He turns off the engine. He has been told not to do
        this. It costs the corporation diesel to start again.

        “She is one-eleventh of the school,” he says.
      `),
    ),
    cardWithNewsletters(
      [newsletters.english.title, newsletters.hindi.title],
      text(`
        The rule is that a government school with fewer than ten pupils for a month is “merged”. Merged is a gentle
        word. The nearest school to merge with is nineteen kilometres away and 800 metres down. The upper school at
        Nailkhet has eleven pupils. Nine of them come by the 6.40.

        The bus carries fourteen passengers on an average day and loses 2,900 rupees. The transport corporation has
        proposed to run it on market days only. Its letter, which we have seen, is about diesel. It doesn’t mention a
        school.
      `),
    ),
    card(
      image(
        "forest-path",
        "The short way down from Nailkhet, for days when there is no bus: two hours, and a leopard, by reputation",
      ),
      text(`
        So one department’s saving is the other’s closure, and both are correct. In between stands the headmaster,
        Girish Lamkoti, who teaches four subjects and has become an expert in a fifth. He can tell you the mileage of
        a 32-seater in second gear.

        He did a sum for the collector. To close the school would save the state 14 lakh rupees a year. To house and
        feed eleven children in the hostel below would cost 9. When a school goes, about a third of the families
        follow it within two years; the fields they leave need watching for fire. He put that at 6.

        The collector wrote “Interesting” in the margin. The bus is safe until the end of the quarter. On Friday there
        were twelve children. A family has come back, with a boy in class seven, because they had heard there was a
        bus.
      `),
    ),
  ],
});
