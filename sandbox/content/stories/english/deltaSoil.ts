/*
 * Sample long report that brings together many kinds of element in one story. Its five cards mix
 * text with titles, pictures, a large figure, a quote and a blurb, and the second card also
 * carries an appeal. Where something has to stand between paragraphs, the text is split into
 * several calls, because the elements are passed in order. The last card ends with the sources and
 * the related stories. Those are named by id in the story's own fields, while a link inside the
 * text spells out a path on the site.
 */
import { alsoRead, bigFact, blurb, image, quote, references, text, title } from "../../builders/elements";
import { card, cardWithAppeal, createStory } from "../../builders/story";
import { hours, minutes } from "../../builders/time";
import { tarini } from "../../people";
import { environment, groundReports } from "../../sections";
import { siteUrl } from "../../site";

/**
 * The ids of related stories stand only in the alsoRead field; the closing alsoRead() is given
 * none. The link in the fourth card takes its host from siteUrl, but the rest of its path is
 * literal and ends in the id of the dam story, so renaming that story means changing both places.
 * The quote and the blurb repeat words from the text next to them and must be edited together with
 * it; the blurb drops the opening "because". The school's four sites in the third card make the
 * three moves of the subheadline.
 */
export const deltaSoil = createStory({
  id: "delta-soil",
  headline: "The river used to bring them land. Now it brings only water",
  subheadline:
    "Behind the dams upstream, the Mahanadi drops its silt. At the river’s mouth, a village measures what that means in bamboo poles, lost kitchens and one school that has moved three times.",
  summary: "A delta is built by mud. In coastal Odisha the mud has stopped coming, and the sea has noticed.",
  section: groundReports,
  otherSections: [environment],
  authors: [tarini],
  tags: ["Rivers", "Coast", "Dams", "Odisha"],
  publishedAgo: hours(4),
  updatedAgo: minutes(38),
  picture: "river-delta",
  caption:
    "The last arms of the river before the sea. The pale edges are this year’s new land; there used to be more of it",
  hasAudio: true,
  alsoRead: ["sea-wall-next-village", "dam-gates-at-night"],
  cards: [
    card(
      text(`
        Basanti Hatuar keeps her house in a notebook. On the first page, in her late husband’s hand, is a plan: two
        rooms, a veranda, the cowshed, the well, and forty-one paces of garden running down to the river. On the last
        page is her own drawing, made in January. It shows one room.

        “I did not draw the river,” she says. “There was no need. You are standing where it goes.”

        Sunamuhin, her village, lies near the mouth of the Mahanadi, on ground that is younger than some of the
        families who live on it. Old people here speak of land the way others speak of rain. It came in some years and
        not in others. After a good flood you went out with a bamboo pole, pushed it into the new bank, and if it
        held, you had a field.

        The last time a pole held, Basanti says, her son was in class three. He is now twenty-six and lays tiles in
        Gujarat.
      `),
    ),
    cardWithAppeal(
      "ground reports",
      title("A country made of mud"),
      text(`
        A delta is a bargain. The sea takes, the river gives, and for as long as the two are roughly even there is
        somewhere to stand. For some six thousand years the river kept its side. It carried the hills of Chhattisgarh
        to the coast, a spoonful at a time, and laid them down in the shape of a hand.

        Then the spoon got smaller. Water that is held behind a dam slows, and slow water lets go of what it carries.
        The silt settles on the bottom of the reservoir, where it is of no use to anyone and slowly takes the place of
        the water that the dam was built to keep.

        At the gauging station in Tentulihar, sixty kilometres above the village, a man with a brass bottle has been
        taking the river’s measure every morning since 1974. There have been five men and, so far, two bottles. Their
        registers fill a steel cupboard. We photographed all of them, and spent three months typing the numbers into a
        sheet.
      `),
      bigFact(
        "11.4 million tonnes to 2.7 million",
        "Silt passing Tentulihar in an average year, in the station’s first decade and in its latest",
      ),
      text(`
        The present man with the bottle is Niranjan Sethuar, who is fifty-eight and retires next year. He did not need
        the sheet. “When I started, the bottle came up like tea,” he says. “With milk. Now I can read the maker’s name
        through it.”

        Nobody has been appointed to follow him. A sensor has been. It measures the height of the water, accurately,
        every fifteen minutes. It does not measure mud.
      `),
    ),
    card(
      title("The school that walks"),
      text(`
        You can date the change by the primary school. The first building went in the year of a cyclone, and nobody
        blamed the river for that. The second was built three hundred metres inland and lasted fourteen years. The
        third lasted six.

        The fourth is a tin shed on the cyclone shelter’s land, and the headmistress, Rukmini Behuria, has had it
        bolted together instead of welded. “So that we can take it with us,” she says.

        She keeps a wall of class photographs. In the early ones the children squint into the sun with paddy behind
        them. Then there is a line of casuarina trees. Then sandbags. In last year’s photograph the photographer has
        had to stand in the water to fit everybody in.
      `),
      image(
        "village-school",
        "Lessons at Sunamuhin move under the rain tree whenever the tide reaches the shed, about six days a month",
      ),
      text(`
        Of the 212 families on the village’s last full list, 74 have gone. They did not go together, and so no one
        counted it as an event. There was no flood that week. A wall cracked, a well turned salt, a daughter’s
        marriage was fixed on condition that it was not fixed here.

        The government has a word for people who lose land to a dam: they are <i>project-affected</i>, and there is an
        office for them, with a form. Those who lose land to the lack of mud, four hundred kilometres downstream of
        the same dam, have no word and so no form. Basanti has tried the office. She was asked for the date of her
        displacement.

        “I said, which one?”
      `),
      quote("I said, which one?", "Basanti Hatuar, on being asked for the date she was displaced"),
    ),
    card(
      title("What the engineers knew"),
      text(`
        None of this is a surprise to the people who look after the dams. A design note for one of the larger
        reservoirs, typed in 1961 and kept in the department’s records room, gives two paragraphs to silt. The first
        works out how soon it will fill the reservoir. The second begins: “The effect upon the delta lands, though no
        doubt adverse, will be gradual, and need not detain us here.”

        We read that sentence to a retired superintending engineer, Harekrushna Dalabehera, who joined the department
        eleven years after it was written. He asked us to read it again.

        “It is a well-made sentence,” he said. “That was the trouble with us. We could always write.”

        There are ways to let silt through. <a href="${siteUrl}/2026/explained/dam-gates-at-night">Gates low in a
        dam</a> can be opened at the start of the rains, when the river is thickest, and the reservoir filled from the
        later, clearer floods. It is done in several countries. It costs some electricity and a good deal of nerve,
        because an engineer who lets water go in July must answer for it if the rains stop in August.
      `),
      blurb("An engineer who lets water go in July must answer for it if the rains stop in August."),
      text(`
        Dalabehera proposed a trial of nine days in 1998. He still has the file. The note on it reads <i>Discuss</i>.
        Nobody did.

        The state’s water department told us that flushing “is among several options under consideration” and that the
        coast “is affected by multiple factors, including sea-level rise and local sand extraction”. Both are true.
        The sea off this shore has come up by about a hand’s width since Basanti was married. And on the way to
        Sunamuhin we counted nineteen tractors on the riverbed, loading sand for the new highway.
      `),
    ),
    card(
      title("Growing a bank by hand"),
      text(`
        On the inner side of the village, where the current is slack, some of the women have begun to trap what little
        mud still comes. They drive in two rows of bamboo, pack the gap with brushwood, and wait. It is an old fishing
        fence, turned around.

        In the first year it caught a strip as long as a bus and as wide as a bed. In the second, somebody planted
        mangrove on it, somebody’s goats ate the mangrove, and there was a meeting about goats that people still talk
        about. In the third year the strip held through the monsoon.
      `),
      image("paddy-field", "Salt-tolerant rice goes into the first field that Sunamuhin has gained in nineteen years"),
      text(`
        It is not much. A coastal scientist who has surveyed the fences, Dr Ipsita Mahalik, puts the gain at a third
        of a hectare. In the same three years the village lost fourteen. “You could call it a drop in the ocean,” she
        says, “except that here the ocean is the problem, and what we need is the drop.”

        She has asked the department for one thing, and it is not money. She wants to know the day on which the gates
        will open, so that the women can have their fences mended when the brown water comes.

        Basanti has a share in the strip: eleven paces. She has entered it in the notebook, on a new page, with the
        date. The morning we left she walked down to it with a pole over her shoulder, as her father-in-law used to,
        and leaned on it with her whole weight.

        It went in as far as her wrist, and stopped.
      `),
      references(
        {
          name: "Tentulihar gauging station",
          description: "Daily silt registers, 1974 to last year, read and typed by Kestoria",
        },
        { name: "Reservoir design note, 1961", description: "Department records room; copy with Kestoria" },
        { name: "I. Mahalik", description: "Brushwood fences and bank recovery: three seasons at one river mouth" },
      ),
      alsoRead(),
    ),
  ],
});
