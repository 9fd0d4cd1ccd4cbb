/*
 * Builds a single travel diary as a story object and exports it. The cards are the entries, and
 * each opens with a title giving the hour since departure, from 0 through 6, 15 and 24 to 31.
 * Nothing sorts them, so their place in the array is what keeps the journey in order. Later
 * entries rely on earlier ones: the plasterer introduced at hour 0 and the old man who boards at
 * hour 15 both return in the last card.
 */
import { bigFact, blurb, image, text, title } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { days } from "../../builders/time";
import { tarini } from "../../people";
import { economy, groundReports } from "../../sections";

/**
 * The last entry's hour has to agree with the thirty-one hours in the headline and the id. The
 * bigFact is worked out from the wages in the text above it: 1,050 rupees in Kerala less 450 at
 * home leaves 600 a day, and over the three hundred days mentioned there that comes to 180,000. A
 * change to either wage must be carried into it. The picture for the card is named separately from
 * the main one, and its key, railway-platform, is used again for the image at hour 24, so
 * replacing that picture affects both places. The blurb copies the closing words of the text
 * before it.
 */
export const generalCoach = createStory({
  id: "thirty-one-hours-general-coach",
  headline: "Thirty-one hours in the general coach",
  subheadline: "Ninety seats, 260 people and one window that opens. A diary from the train that carries Bihar to work.",
  summary: "Nobody on this train is on holiday.",
  section: groundReports,
  otherSections: [economy],
  authors: [tarini],
  tags: ["Migration", "Railways", "Bihar", "Work"],
  publishedAgo: days(4.5),
  picture: "night-train",
  cardPicture: "railway-platform",
  caption:
    "Somewhere after the second river. In the last coach the lights stay on, because no one can reach the switch",
  cards: [
    card(
      title("Hour 0"),
      text(`
        The way in is through the window. A boy goes first, feet and then shoulders, and spreads a towel over as much
        bench as he can. It is worth 200 rupees to someone. By the time the train has stopped, the seats are gone.

        I have a ticket for 385 rupees and a place on one foot. The man whose rucksack is on my other foot introduces
        himself, since it seems rude not to. He is Mintu Rishidevan, plasterer, on his ninth trip to Kerala.
      `),
    ),
    card(
      title("Hour 6"),
      text(`
        There is a system. Luggage racks are for the young, who sleep there in shifts of two hours. The toilet holds
        four people who have no intention of using it, and who leave politely when asked. Children are passed overhead
        to whoever has a lap.

        Everybody compares wages. A plasterer gets 450 rupees a day at home, when there is a day. In Kerala it is
        1,050. The difference, times three hundred, is a roof, a sister’s wedding, and the reason we are all standing
        here.
      `),
      bigFact("₹600 a day", "What it is worth to a plasterer to be 2,800 kilometres from his children"),
    ),
    card(
      title("Hour 15"),
      text(`
        Night. Someone has a phone with a film on it, and thirty people watch a screen the size of a playing card. At
        the sad part it is passed back so that the door can see.

        An old man called Jogeshwar gets on at a station without lights. He isn’t going to work. His son fell from a
        scaffold, and he is on his way to bring him home. He has a steel box with a lock and no luggage. Nobody says
        anything. Then a whole bench stands up.
      `),
      blurb("Nobody says anything. Then a whole bench stands up."),
    ),
    card(
      title("Hour 24"),
      image(
        "railway-platform",
        "A stop of two minutes. On the platform, the air; at the tap, a queue; and then the whistle",
      ),
      text(`
        The sleeping coaches have 72 berths and were full two months ago. The new fast trains don’t take unreserved
        passengers. In ten years this route has gained four trains and lost five general coaches. I look it up on my
        phone and read it out. Mintu says that he could have told me that from my elbow.
      `),
    ),
    card(
      title("Hour 31"),
      text(`
        Coconut trees. People begin to comb their hair. Mintu changes his shirt, somehow, and puts on a watch that I
        haven’t seen until now. The contractor likes a man with a watch.

        On the platform the crowd comes apart into single people, each of them looking at a phone for an address. I
        turn to say goodbye, and he is already going back, against the stream, to the last coach. The old man can’t
        get his box down.
      `),
    ),
  ],
});
