/*
 * Builds one long hospital feature out of prose, a staffing table, a quote, a picture and an
 * attachment. The element builders make the pieces, card and cardWithNewsletters group them in
 * reading order, and createStory takes the whole draft and returns the value that is exported. All
 * of this runs once, when the module is first imported, so the people, sections and newsletter
 * config it imports have to be ready by then. The draft names no template, unlike the stories in
 * otherForms.ts.
 */
import { newsletters } from "../../../../data/config/outlet";
import { attachment, image, quote, table, text, title } from "../../builders/elements";
import { card, cardWithNewsletters, createStory } from "../../builders/story";
import { hours } from "../../builders/time";
import { kamakshi } from "../../people";
import { groundReports, health } from "../../sections";

/**
 * The last table column follows from the second: patients divided by eight, the night norm,
 * rounded up. 62 / 8 is 7.75, so Male Medical needs 8; 71 / 8 is 8.875, so Surgery needs 9.
 * Intensive care has one nurse per patient instead, 14 for 14. The cells are typed in as strings
 * and nothing computes them, so a changed patient count needs its norm reworked by hand. The 62
 * also recurs in the id, the headline and the first card. The newsletter title is read from
 * config, so a rename there reaches this card by itself.
 */
export const nightNurses = createStory({
  id: "one-nurse-sixty-two-beds",
  headline: "One nurse, sixty-two beds: a night on the medical ward",
  subheadline:
    "At night the rules ask for one nurse to eight patients. We sat through a twelve-hour shift with the woman who does the work of eight.",
  summary: "What a staffing rule looks like at four in the morning.",
  section: health,
  otherSections: [groundReports],
  authors: [kamakshi],
  tags: ["Hospitals", "Nurses", "Work"],
  publishedAgo: hours(7),
  picture: "hospital-corridor",
  caption:
    "The corridor between Male Medical and the X-ray room. The wheelchair has one brake; everybody knows which side",
  cards: [
    card(
      text(`
        At 8.05 in the evening Sister Jincy Palathra is handed a ward, a torch and a bunch of keys. The ward has 62
        patients in 48 beds. The torch is because the switchboard trips. She puts the keys round her neck, so that she
        can run.

        She starts with what she calls the listening round. She walks the length of the ward without stopping or
        speaking. “Most people who are about to get worse go quiet first,” she says. Tonight it is bed 19, a bus
        conductor with dengue who joked with her yesterday.

        She moves him next to her table. It isn’t in any manual. It saves her eleven steps each time she looks up.
      `),
    ),
    card(
      title("The arithmetic"),
      text(`
        The norm for a general ward in a teaching hospital is one nurse to six patients by day and one to eight by
        night. The hospital has 410 sanctioned nursing posts. On the night we visited, these were the people actually
        in the building:
      `),
      table(
        ["Ward", "Patients", "Nurses", "By the norm"],
        ["Male Medical", "62", "1", "8"],
        ["Female Medical", "57", "1", "8"],
        ["Children", "44", "2", "6"],
        ["Surgery", "71", "2", "9"],
        ["Intensive care", "14", "4", "14"],
      ),
      text(`
        By ten she has given 38 injections. By midnight she has stopped writing them down as she goes and is keeping
        them in her head, in bed order, to be copied out at dawn. She knows exactly how dangerous that is. She once
        trained other people not to do it.
      `),
    ),
    cardWithNewsletters(
      [newsletters.english.title],
      quote(
        "People ask if I am tired. I am not tired, I am late. I have been late since 2019.",
        "Sister Jincy Palathra",
      ),
      text(`
        Families do the rest. A boy of about fourteen has learnt to read the drip for his grandfather and now reads it
        for the whole row. A woman whose husband went home last week still comes at night to fill water bottles.
        Nobody has asked her to, and nobody has dared to ask her why.

        The state advertised 1,900 nursing posts last year and filled 640, all of them on eleven-month contracts. The
        medical superintendent, Dr Raghav Immadi, does not dispute any number on this page. “I can’t appoint a nurse,”
        he says. “I can appoint a committee on nurses. I have appointed three.”
      `),
      attachment("Night staffing, five wards, thirty nights.pdf"),
    ),
    card(
      image(
        "health-worker",
        "Many of the ward’s patients come from across the river, where the nearest health worker covers nine villages on foot",
      ),
      text(`
        At 4.20 the conductor in bed 19 asks for tea. Sister Jincy closes her eyes for what I count as two seconds.
        Then she tells him that there isn’t any, that it is the middle of the night, and that he is a nuisance, and
        goes to find him some.
      `),
    ),
  ],
});
