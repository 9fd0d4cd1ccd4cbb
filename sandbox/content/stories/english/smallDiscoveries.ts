/*
 * Builds three stories, on a school, a runner and an outbreak, each told in two or three cards of
 * prose broken up by a quote and sometimes a big figure or a picture. The path is the same for
 * each: builders make the elements, card groups them, and createStory takes the draft at import
 * and returns the export. The stories share no local value, so one can be edited without touching
 * the others. Figures and quoted words recur across headline, caption and cards as separate
 * strings, and nothing here checks that they agree.
 */
import { bigFact, image, quote, text } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { harish, kamakshi, lalsangi } from "../../people";
import { education, environment, groundReports, health, sport } from "../../sections";

/**
 * The quote in the second card repeats two sentences from the letter in the first, word for word,
 * so the two are edited together. The letter is set off by italic tags typed straight into the
 * text string. Page 61 is named in the subheadline and the second card, and the first card leans
 * on it as well: going on to page 62 only makes sense as the page after the mistake. The age of 31
 * hours is the same as that of tideFilm, so sorting by age alone leaves the two tied, and some
 * other rule has to decide which comes first.
 */
export const textbookMistake = createStory({
  id: "class-four-finds-a-mistake",
  headline: "Class 4 found a mistake in the textbook. It took the board 14 months to agree",
  subheadline: "Page 61 said that the river flows west. The children can see the river from the window.",
  section: education,
  otherSections: [groundReports],
  authors: [harish],
  tags: ["Schools", "Textbooks", "Jharkhand"],
  publishedAgo: hours(31),
  picture: "village-school",
  caption: "Class 4 at Jamtoli has 19 pupils, one teacher and a clear view of the evidence",
  cards: [
    card(
      text(`
        It was Nandini Tirkelal, aged nine, who put up her hand. The book said that the river Sonpai “rises in the
        eastern hills and flows west to the plains”. Behind the teacher’s head the Sonpai was, as usual, flowing east.

        A lesser teacher would have gone on to page 62. Agatha Minjar shut the book and took the class down to the
        bank. They put in a leaf. Then, since one leaf proves nothing, they put in a hundred, and timed them.
      `),
      text(`
        The letter to the textbook board was written by the whole class, a sentence each. <i>Respected Sir, we are
        well. Your river is going the wrong way. We have checked it with leaves.</i> They enclosed one.

        There was no reply. They wrote again after the rains, with a drawing. In the seventh month came a printed
        card: the matter had been “forwarded to the competent authority”. The class voted on what a competent
        authority might be. The winning answer was a fish.
      `),
    ),
    card(
      quote("Respected Sir, we are well. Your river is going the wrong way.", "Class 4, Jamtoli Primary School"),
      text(`
        The book is used by 2.3 lakh children. An editor at the board, who asked us not to name him because he is fond
        of his job, told us that page 61 had been copied from the edition before, and that from the one before it. He
        traced the mistake to 1978. Somebody had held a map up to the light from the wrong side.

        The new edition came out last month. The river flows east. There is no thank-you in it, but on page 61 there
        is now a small drawing of a leaf on the water, which nobody at the board remembers having ordered.

        Nandini is in class 5. She has started on the history book.
      `),
    ),
  ],
});

/**
 * bigFact takes its figure as a string, so the units go in with the number. 41 min 20 s is 2,480
 * seconds, which over eleven kilometres is about 225 seconds, or 3 min 45 s, for each; a new time
 * or distance should still give a pace that someone could run. The distance also stands in the id,
 * the subheadline and the text under the big figure. The id is a separate string and does not
 * follow when the headline is reworded. Ages may be fractions: days(1.5) stands for 36 hours.
 */
export const schoolRunner = createStory({
  id: "eleven-kilometres-before-breakfast",
  headline: "She was late for school for six years. That turned out to be training",
  subheadline:
    "Lalrinpuii Chhaktea ran eleven kilometres through the forest each morning because the bell wouldn’t wait. Last week she ran them for a medal.",
  section: sport,
  authors: [lalsangi],
  tags: ["Running", "Girls", "Mizoram"],
  publishedAgo: days(1.5),
  picture: "forest-path",
  caption: "Kilometre seven, where the light comes in. She used to eat her guava here, without stopping",
  cards: [
    card(
      text(`
        The bell at the middle school in Tuidam rings at a quarter to eight, and Lalrinpuii Chhaktea’s house is on the
        other side of a mountain. For six years she did what anyone would do. She got up in the dark, put her shoes in
        her bag so that they’d last, and ran.

        Nobody called it running. Her mother called it “going”. The first person to hold a watch to it was a forest
        guard, who had noticed that the same girl passed his hut every day while his tea was still too hot to drink.
      `),
      bigFact(
        "41 min 20 s",
        "Her time for the eleven kilometres to school, with 500 metres of climbing and a lunch box",
      ),
    ),
    card(
      text(`
        The guard told his cousin, who coaches at the district stadium. The cousin didn’t believe it, came up on a
        motorcycle, and couldn’t keep up on the narrow part.

        On the track she was dreadful. She had never run in a circle, and kept drifting off towards the trees. She
        took corners as if there might be something behind them. In her first race she stopped to let another girl go
        by, since that is what you do on a path.

        Then they entered her for the mountain race at the state games. She won by four minutes. At the finish she
        asked what time it was, and then, from habit, whether she was late.
      `),
      quote("On the track there is nobody to say good morning to.", "Lalrinpuii Chhaktea, 17"),
    ),
    card(
      text(`
      The state has given her a scholarship, a hostel bed and a pair of shoes with a carbon plate. She likes the bed.
      The shoes she carries in her bag. And the village has used the day of the medal to remind the government of an
      older request. There are nine more children on that path every morning. They would like a bus.
    `),
    ),
  ],
});

/**
 * The weekdays carry the subheadline's three days: the dots go on the map on the Tuesday, and the
 * app gives the alarm on the Friday. The picture caption depends on them too, since a ward that
 * fills on the Thursday, two days into the tanker, puts the tanker on the Tuesday. Move one day
 * and the others have to move with it. cardHeadline is a second, shorter headline, which just
 * protestQuestions also sets. The hospital-corridor key is the lead picture of nightNurses as
 * well, under another caption, so a caption belongs to the use and not to the picture.
 */
export const chemistsMap = createStory({
  id: "the-chemist-who-drew-a-map",
  headline: "The chemist who noticed that one street was buying all the salts",
  cardHeadline: "How a chemist’s bill book stopped an outbreak",
  subheadline:
    "Three days before the health department knew there was an outbreak, it was written down in a bill book in a small shop in Maharashtra.",
  section: health,
  otherSections: [environment],
  authors: [kamakshi],
  tags: ["Water", "Disease", "Maharashtra"],
  publishedAgo: days(2.1),
  picture: "water-queue",
  caption:
    "The tap at Kumbhar Lane. It was the only one in the ward that never ran dry, and that should have been a clue",
  cards: [
    card(
      text(`
        On an ordinary day Vaishali Gondhalkar sells four sachets of rehydration salts. On the second Monday of the
        month she sold nineteen. It was hot, and she thought no more of it. On the Tuesday she sold fifty-two, and ran
        out, and turned back through the carbon copies.

        In her shop, people give an address, because half of them buy on credit. She took a red pen and the calendar
        from the wall, which had a map of the town on the back, and began to put in dots.
      `),
    ),
    card(
      text(`
        By closing time there were forty-one dots, and thirty-six of them sat round Kumbhar Lane like flies. She knew
        the lane. She knew, too, that its tap was the pride of the ward: it ran when all the others had stopped.

        A pipe that still has water when the pressure falls may be drawing it from somewhere. In this case it drew
        from a drain, through a crack about as long as a finger. She didn’t know that yet. What she did was walk over,
        in her slippers, and tie her dupatta round the tap.
      `),
      quote("I am not a doctor. I am only the person whom everybody tells.", "Vaishali Gondhalkar, chemist"),
    ),
    card(
      image(
        "hospital-corridor",
        "The ward at the town’s hospital filled on the Thursday. By then Kumbhar Lane had been drinking from a tanker for two days",
      ),
      text(`
        There were 230 cases of cholera in the town that month, and no deaths. In a similar outbreak nine years ago
        there were seventeen. The health officer, Dr Milind Sasturkar, has the calendar on his office wall now. He has
        asked all 64 chemists in the town to send him one number every evening.

        It costs nothing. A surveillance app that was bought for the same purpose cost 1.8 crore rupees. It gave the
        alarm on the Friday.

        Vaishali would like it to be known that she got the dupatta back, and that eleven people still owe her for the
        salts.
      `),
    ),
  ],
});
