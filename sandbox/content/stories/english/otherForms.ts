/*
 * Builds three short pieces, each with its own template: a list, a comic and a film. Each export
 * is made by createStory at import time from cards of builder elements, and none of them uses
 * another. The video element is imported as film because the sections module also supplies a
 * video, and two imports can't share one name in a module.
 */
import { gallery, image, text, title, video as film } from "../../builders/elements";
import { card, introduction, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { abel, gurveer, harish } from "../../people";
import { culture, environment, explained, video } from "../../sections";

/**
 * The introduction holds the preamble apart from the five card calls, each a title and its text,
 * which are the list items. Their titles carry no numbers, so an item can be added or moved
 * without renumbering the rest.
 */
export const officeBag = createStory({
  id: "what-to-carry-to-a-government-office",
  template: "listicle",
  bullets: "bullets",
  headline: "What to carry when you go to a government office",
  subheadline: "In no order. You will need the one that you left at home.",
  section: explained,
  authors: [gurveer],
  tags: ["How to", "Right to information"],
  publishedAgo: days(2.4),
  picture: "parliament-steps",
  caption: "There are forty-one steps. The form is at the bottom",
  cards: [
    introduction(
      text("We asked 600 readers what had saved their day at a counter. Eleven said patience. The others had a list."),
    ),
    card(title("Two passport photographs"), text("Three, if the first two are for the file that will be lost.")),
    card(title("A pen that you don’t love"), text("It will be borrowed. You may see it again, on a string.")),
    card(
      title("Copies of the copies"),
      text("With your signature, in blue. In some rooms, in black. Carry both moods."),
    ),
    card(title("The name of the person before this one"), text("He was transferred. He is the only one who knew.")),
    card(
      title("Something to eat"),
      text("The lunch hour begins when you reach the window. Sharing has been known to open it."),
    ),
  ],
});

/**
 * The argument order of gallery is the order of the joke, Monday to Friday. The subheadline
 * promises four frames, so adding or dropping an image means changing that line too.
 */
export const goatComic = createStory({
  id: "comic-the-goat-and-the-file",
  template: "paywall-comics",
  headline: "Comic: the goat and the file",
  subheadline: "Four frames, one file, no witnesses.",
  section: culture,
  authors: [abel],
  tags: ["Comics"],
  publishedAgo: days(3.1),
  picture: "wind-turbines",
  caption: "The suspect, on the left, with associates",
  cards: [
    card(
      gallery(
        image("parliament-steps", "The file went in on Monday"),
        image("newsroom", "On Tuesday it was “with sir”"),
        image("wind-turbines", "On Wednesday the window was left open"),
        image("courtroom", "On Friday the goat was asked to sign for it"),
      ),
      text("The file has been rebuilt from memory. The goat is doing well, and has asked for the annexures."),
    ),
  ],
});

/**
 * Uses the same film element as floodingStreet but a different template string, so the template is
 * what separates the two kinds of video draft.
 */
export const tideFilm = createStory({
  id: "watch-the-tide-take-its-time",
  template: "gumlet-video",
  headline: "Watch: forty seconds of a tide that has nowhere to be",
  subheadline: "For the bus, the queue or the lift.",
  section: video,
  otherSections: [environment],
  authors: [harish],
  tags: ["Coast", "Pictures"],
  publishedAgo: hours(31),
  picture: "sea-wall",
  caption: "Anjuthengil, a Tuesday. The sea was early",
  cards: [card(film("kstTide0001"), text("No voice, no music, no lesson. We filmed it because nobody asked us to."))],
});
