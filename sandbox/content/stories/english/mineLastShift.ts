/*
 * Builds one long report on a coal town, in four cards that move from the date of the closing,
 * through its signs and the people it touches, to a second mine that has already shut. The whole
 * object is assembled when the module loads and exported as a constant. Cards mix running text
 * with titles, a bigFact, a quote and an image, and a card may hold more than one text, as the
 * last does to place its picture between two passages. The closing lines return to the barber’s
 * son from the first card, so those two cards depend on each other.
 */
import { bigFact, image, quote, text, title } from "../../builders/elements";
import { card, cardWithAppeal, createStory } from "../../builders/story";
import { days } from "../../builders/time";
import { jeevan } from "../../people";
import { economy, groundReports } from "../../sections";

/**
 * The nine years are stated in the headline, the first card and the last, and the bank’s limit of
 * eight years in the second card works as a clue because it is shorter. Change the one and check
 * the other. The quote about the employer’s name repeats a sentence from the text before it, and
 * its 22 years are the “twenty-two” given there. The image key “fishing-boats” also serves as the
 * main picture of the boat-naming hour in liveHours.ts, so replacing that picture affects both.
 * The subscriber flag goes with a summary and one appeal card, as in the other subscriber stories.
 */
export const mineLastShift = createStory({
  id: "mine-last-shift",
  headline: "The mine has nine years left. The town has not been told what comes after",
  subheadline:
    "In Karampada, Jharkhand, the coal will run out on a date that everyone can work out and no one will say aloud.",
  summary: "A closing date, a cricket trophy, and a bank that has quietly stopped giving long loans.",
  section: economy,
  otherSections: [groundReports],
  authors: [jeevan],
  tags: ["Coal", "Jharkhand", "Work"],
  publishedAgo: days(2),
  isForSubscribers: true,
  picture: "coal-mine",
  caption: "From the viewpoint the lorries look like toys. The oldest terraces, at the top, have begun to grow grass",
  cards: [
    card(
      text(`
        The first person in Karampada to put a date on it was a barber. Dinesh Turiyar cuts the hair of the mine’s
        surveyors, and he can divide. He took the tonnes they talked about, the tonnes they dug, and did the sum on
        the edge of a newspaper. Then he told his son to train as an electrician.

        That was in the spring. By the rains the whole bazaar had the number. It is nine.
      `),
    ),
    cardWithAppeal(
      "ground reports",
      text(`
        Officially there is no number. The mining company’s plan speaks of “progressive closure in line with
        reserves”. The district speaks of a new industrial zone, for which there is a board at the roadside, with a
        drawing of a tree.

        But you can read the date in other places. The bank gives no home loan here for longer than eight years. The
        private school has stopped planning its upper floor. The Sunday market’s largest cloth merchant has taken a
        second shop, two hours away, and says it is for his wife’s health.
      `),
      bigFact(
        "6 jobs",
        "For each job in the pit, people in Karampada who live by serving it: drivers, cooks, tailors, tyre menders",
      ),
    ),
    card(
      title("Who gets a goodbye"),
      text(`
        There are 4,200 people on the company’s rolls. They will have a pension, a transfer or a sum of money. There
        are about 9,000 on contractors’ rolls, who will have a last day. And then there are those on no roll at all.

        Phulmani Hansdak has carried coal on her bicycle for twenty-two years: four sacks, 180 kilos, thirty
        kilometres, mostly walking. What she does is theft, in law, and she pays a fixed weekly rate to the people who
        might otherwise notice.

        “They have sent a form about the future,” she says. “It asks for my employer’s name.”
      `),
      quote("It asks for my employer’s name.", "Phulmani Hansdak, who has carried coal for 22 years"),
    ),
    card(
      title("The other mine"),
      text(`
        Forty kilometres east there is a pit that shut eleven years ago. It is now a lake of an unlikely green. The
        company planted 60,000 trees there and put up a sign to say so; we counted for a morning and stopped at the
        sign.

        But somebody did plan something. A cooperative of former pump operators, men who had spent their lives keeping
        water out, got a lease on the lake and filled it with fish. They sell two tonnes a week. Their secretary,
        Subal Maranjhi, keeps the old shift siren on the roof and sounds it at six, for the feeding.
      `),
      image(
        "fishing-boats",
        "Boats on a flooded pit. The cooperative bought them from the coast, and had to learn to row",
      ),
      text(`
        “Don’t write that we were saved by fish,” he says. “We are 64 people. The pit had 3,000. Write that we asked
        for the lease on the day of the closing, and it took five years. If they had started before, it could have
        been 600.”

        In Karampada there are nine years left in which to start before. Turiyar’s son finishes his course in June. He
        has been offered a job. It is at the mine.
      `),
    ),
  ],
});
