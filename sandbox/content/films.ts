/*
 * Describes the sandbox's videos as sequences of pictures with a line of words for each. Picture
 * names are resolved to image keys as soon as the module loads, so an unknown name fails at once
 * rather than when a video is played. The films are found by their video id.
 */
import { picture, type PictureName } from "./desk/pictures";

/** A picture, and what is said over it. */
type Scene = readonly [PictureName, string];

/**
 * The scenes are in playing order. They hold the key of the image rather than its name, so a
 * player needs no access to the picture list.
 */
export interface Film {
  title: string;
  scenes: readonly { key: string; words: string }[];
}

/**
 * Takes any number of scenes as pairs and keeps their order. The pair ["dam", "गेट खुला। घड़ी
 * चालू।"] becomes an object with the key of the picture "dam" and the same words.
 */
const film = (title: string, ...scenes: readonly Scene[]): Film => ({
  title,
  scenes: scenes.map(([name, words]) => ({ key: picture(name).key, words })),
});

/** What the outlet has put on the video platform, by its id there. */
export const films: Readonly<Record<string, Film>> = {
  kstFlood011: film(
    "Why this street floods after eleven minutes",
    ["monsoon-street", "4.02 in the afternoon. The rain starts. Usha Chitrakoti sets her watch by it."],
    ["water-queue", "Eleven minutes later there is water everywhere, apart from in the pipes."],
    ["housing-towers", "The drain was built for a town of 80,000. There are eleven lakh people now."],
    ["parliament-steps", "The engineer who signed for the drain that goes uphill has since been promoted. Uphill."],
    ["dam", "And this is where the water would like to go."],
  ),
  kstAskUs001: film(
    "Ask us live: your right to protest",
    ["protest-march", "We are live. Nooria Basheen takes your questions for an hour."],
    ["courtroom", "Can they make you unlock your phone? Not without asking a judge first."],
    ["newsroom", "Gurveer Mandhal holds the clock. He has dropped it twice."],
  ),
  "community-help": film(
    "How to join the community",
    ["podcast-faces", "Press the button, and choose a name that your editor could say aloud."],
    ["podcast-lamp", "Say good evening. Somebody always answers."],
  ),
  kstBaandh01: film(
    "बाँध के नीचे सत्ताईस मिनट",
    ["dam", "गेट खुला। घड़ी चालू।"],
    ["river-delta", "नौवाँ मिनट: पानी मोड़ पर है, और हम अब भी आगे।"],
    ["village-school", "सत्रहवाँ मिनट: स्कूल की छुट्टी आज जल्दी हुई है।"],
    ["water-queue", "सत्ताईसवाँ मिनट: नदी जीत गई।"],
  ),
};
