/*
 * Builds a photo story, an explainer film and a long read, which between them use slideshow, film
 * and plain text cards. Elements are nested in cards and cards in a draft, and createStory turns
 * each draft into an export while the module loads. The photo credit is the one local value, and
 * only the photo story uses it. The film alias keeps the video element apart from the video
 * section, which is imported here under its own name.
 */
import { image, quote, slideshow, text, title, video as film } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { days, minutes } from "../../builders/time";
import { abel, harish } from "../../people";
import { culture, environment, video } from "../../sections";

/**
 * Sits above boatyardMorning because that story is built as soon as the module runs, and reading a
 * const before its declaration throws. It is used ten times there, once on the story itself and
 * once on each of nine frames, so one edit keeps them the same.
 */
const credit = "Abel Kurivath / Kestoria";

/**
 * The frames run in clock order, from 05.10 to 21.05, with the time written into each caption, so
 * a new frame has to go in at its hour. The subheadline says nine frames and the slideshow has
 * nine images; the two counts are kept equal by hand. The first frame repeats the lead picture and
 * most of its caption, so a change to one usually concerns the other. The credit goes to each
 * image as a third argument, which the image calls in other stories leave out.
 */
export const boatyardMorning = createStory({
  id: "morning-at-the-boatyard",
  template: "photo",
  headline: "In pictures: the boats go out, and the day sits down to wait",
  subheadline:
    "Nine frames from one tide at Karimpadam, where every boat is painted by the person who is most afraid for it.",
  section: culture,
  authors: [abel],
  tags: ["Pictures", "Coast", "Kerala"],
  publishedAgo: days(1.6),
  picture: "fishing-boats",
  caption: "Five in the morning. The eyes on the bows are repainted every year, so that the boat can see",
  credit,
  cards: [
    card(
      slideshow(
        image(
          "fishing-boats",
          "05.10. The eyes on the bows are repainted every year, so that the boat can see",
          credit,
        ),
        image(
          "lighthouse",
          "05.25. The light is still on. Its keeper counts the boats out and writes down the number",
          credit,
        ),
        image("sea-wall", "06.40. On the far side of the harbour the swell is up. Two boats turn round", credit),
        image(
          "old-letters",
          "08.00. What stays at home: a licence, a pair of glasses, and letters from an uncle in the Gulf",
          credit,
        ),
        image(
          "village-school",
          "09.30. School. The seats nearest to the sea are the most popular and the least attentive",
          credit,
        ),
        image("farmer-market", "11.15. Vegetables are sold on credit until the boats are back", credit),
        image("cricket-ground", "16.20. The beach is a cricket ground again. The sea fields at long-on", credit),
        image("street-food", "18.50. The first boat is in. The frying pan has been hot for an hour", credit),
        image(
          "night-train",
          "21.05. The catch leaves on the night train. By breakfast it will be in four cities",
          credit,
        ),
      ),
    ),
    card(
      text(`
        At Karimpadam the women paint the boats. The men choose the engine, the nets and the name, and are overruled
        on the name. But the eyes, the stripes and the small charm under the seat belong to whoever will be standing
        on the beach at noon with a hand over her own eyes.

        Last year Sherly Puthanthope painted hers orange. It can be seen from further off. “He says it looks like a
        juice shop,” she told me. “I said, good. I never lost a juice shop.”
      `),
    ),
    card(
      quote("Fear is a very good painter. It never misses a corner.", "Sherly Puthanthope"),
      text(
        "On the day of these pictures 43 boats went out, and 43 came back. It is the kind of news that nobody prints.",
      ),
    ),
  ],
});

/**
 * The eleven minutes in the headline come from the first card: rain at 4.02, the first scooter
 * stalled at 4.13. The chapter list is one string of HTML with some line wraps falling inside its
 * items; HTML treats such a wrap as a plain space. The chapter times, 02:10 to 11:20, are typed in
 * and not read from the film, so a recut film needs them changed here.
 */
export const floodingStreet = createStory({
  id: "why-this-street-floods",
  template: "video",
  headline: "Watch: why this street goes under after eleven minutes of rain",
  subheadline:
    "We put on boots, lifted a manhole cover and followed the water. It took us past a mall, a minister’s lawn and a lake that is now a car park.",
  section: video,
  otherSections: [environment],
  authors: [harish],
  tags: ["Floods", "Cities", "Drains"],
  publishedAgo: minutes(26),
  picture: "monsoon-street",
  caption: "Tulsibagh Road, minute nine. The red umbrella belongs to Usha Chitrakoti, who lends it to reporters",
  cards: [
    card(
      film("kstFlood011"),
      text(`
        The rain starts at 4.02. At 4.13 the first scooter stalls. Usha Chitrakoti, who has sold umbrellas on this
        corner for nineteen years, sets her watch by it.

        Under the street runs a drain that was built for a town of 80,000. There are eleven lakh people now, and a
        mall whose basement car park stands where the drain used to come out.
      `),
    ),
    card(
      title("What you’ll see"),
      text(`
        <ul><li>02:10 – The drain that goes uphill, and the engineer who signed for it</li><li>05:45 – A map from
        1931, with a lake on it</li><li>08:30 – The same lake, on level B2, between a blue hatchback and a
        pillar</li><li>11:20 – Three things that would work, one of which is a spade</li></ul>
      `),
    ),
  ],
});

/**
 * The draft passes no template, so the form is left to createStory. At 96 days this is far older
 * than the other stories here, the next being registerEpisode at 19. Within a card the elements
 * keep their argument order, so the keeper's quote about the machine lands after the night on
 * which the sensor noticed nothing.
 */
export const lightKeeper = createStory({
  id: "the-last-keeper-of-the-light",
  headline: "The light runs itself now. He climbs up anyway",
  subheadline:
    "Since the sensor came, the lighthouse at Anjuthengil Point has needed no one. Its keeper has 204 steps and an opinion about that.",
  section: culture,
  authors: [abel],
  tags: ["Coast", "Work", "Tamil Nadu"],
  publishedAgo: days(96),
  picture: "lighthouse",
  caption: "One flash every fifteen seconds. On the mainland, he says, people blink in time with it",
  cards: [
    card(
      text(`
        Every evening, twenty minutes before a sensor the size of a coin switches on the lamp, Arputham Selvanthan
        climbs up to be there when it happens. He says good evening. The lamp comes on. He likes to think that these
        things are connected.

        He was posted here at twenty-six, with two others. They took turns at winding the clockwork that moved the
        lens: 45 turns every two hours, all night. You can’t sleep deeply after a life like that. He still wakes at
        two, and at four, and winds nothing.
      `),
    ),
    card(
      text(`
        The department has 180 lights and is giving up its keepers as they retire. The sums are sound. A ship finds
        its way by satellite. The light is for when the satellite is wrong, and for small boats, which do not have
        one.

        Three years ago, in a blow that had knocked out the mast for the mobile phones, Selvanthan saw a lantern where
        there shouldn’t have been a lantern. The sensor had noticed nothing; it only ever looks at the sky. He rang
        the bell that had not been rung since 1988. Nine men came in on the sound of it.
      `),
      quote("It is a very good machine. It does everything I did, except worry.", "Arputham Selvanthan, keeper"),
    ),
    card(
      text(`
      He leaves in March. There will be a certificate. He has asked, instead, to be allowed to keep his key, and the
      department has written back that the key is not on the inventory. He has decided to take this as a yes.
    `),
    ),
  ],
});
