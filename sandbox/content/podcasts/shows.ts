/*
 * Defines the podcast shows that the sample episodes belong to, joining ids from the app's config
 * with pictures from the sandbox. Some shows take their texts from the app's own list, and others
 * bring them along in the call. Everything runs at module load, so a show without texts stops the
 * import of every module that depends on this one. `createEpisode` later copies the id, title,
 * language and cover key from these objects into each episode.
 */
import { podcastShowIds } from "../../../data/config/outlet";
import { podcastShows } from "../../../data/config/podcastShows";
import type { PodcastShow } from "../../../data/records/podcast";
import { nullField } from "../builders/nullField";
import { getPicture, type PictureName } from "../builders/pictures";

/**
 * Tied to the config by its keys: together with `satisfies` on `shows`, an id added to
 * `podcastShowIds` is a type error until a show exists for it, and so is a show whose name has no
 * id.
 */
type ShowName = keyof typeof podcastShowIds;

/** Creates a show. Without `texts`, it gets the title and summary from `podcastShows` in the app. */
function createShow(
  name: ShowName,
  cover: PictureName,
  texts?: Pick<PodcastShow, "title" | "summary" | "lang">,
): PodcastShow {
  // Also the key for the search in `podcastShows`, so both config modules have to agree on the id.
  const id = podcastShowIds[name];
  // Given texts replace the app's entry entirely; the two are never merged. A show that passes
  // `texts` therefore needs its own title, summary and language even if the app lists it.
  const showTexts = texts ?? podcastShows.find((podcastShow) => podcastShow.id === id);
  // `find` returns undefined when no entry has this id. Throwing here names the show, and lets the
  // spread below count on a value.
  if (!showTexts) throw new Error(`The show "${name}" has no texts`);
  // `id` and `cover` come after the spread so that they win over fields of the same name in an
  // entry from `podcastShows`. The result is a new object, which leaves the app's entry unchanged.
  return { ...showTexts, id, cover: getPicture(cover).key };
}

/** All podcast shows. Their `cover` is the key of an image, not its URL. */
export const shows = {
  downstream: createShow("downstream", "podcast-river"),
  inkedFinger: createShow("inkedFinger", "podcast-finger"),
  faceToFace: createShow("faceToFace", "podcast-faces"),
  looseThread: createShow("looseThread", "podcast-thread", {
    title: "Loose Thread",
    summary: "Cases that were closed too soon, taken up again by the reporters who couldn’t let go of them.",
    lang: "en",
  }),
  courtNotes: createShow("courtNotes", "podcast-scales", {
    title: "Court Notes",
    summary: nullField,
    lang: "en",
  }),
  sundayReel: createShow("sundayReel", "podcast-reel", {
    title: "Sunday Reel",
    summary: "One film a week, and the argument that it started at our desk.",
    lang: "en",
  }),
  diyaTale: createShow("diyaTale", "podcast-lamp"),
  raatKaRadio: createShow("raatKaRadio", "podcast-moon", {
    title: "रात का रेडियो",
    summary: "दिन का शोर थमने के बाद सुनने की बातें: पुराने गाने, पुरानी चिट्ठियाँ, और वे लोग जो रात भर जागते हैं।",
    lang: "hi",
  }),
  monsoonLedger: createShow("monsoonLedger", "podcast-ledger", {
    title: "बरसात का बहीखाता",
    summary: "एक बरसात, सात ज़िले: किसका खेत डूबा, किसका सूखा, और हिसाब किसने रखा।",
    lang: "hi",
  }),
  fieldNews: createShow("fieldNews", "podcast-field", {
    title: "खेत से ख़बर",
    summary: "मंडी, मेड़ और नहर की इस हफ़्ते की ख़बरें, उन्हीं की ज़बानी जो वहाँ काम करते हैं।",
    lang: "hi",
  }),
  backBench: createShow("backBench", "podcast-bench", {
    title: "पिछली बेंच",
    summary: "स्कूल में जो सवाल पूछने की हिम्मत नहीं हुई, वे यहाँ पूछे जाते हैं, और शिक्षक जवाब देते हैं।",
    lang: "hi",
  }),
  lastPlatform: createShow("lastPlatform", "podcast-platform", {
    title: "आख़िरी प्लेटफ़ॉर्म",
    summary: "रिपोर्टर छोटे स्टेशनों पर उतरते हैं और उन लोगों से मिलते हैं, जिनके लिए वहाँ ट्रेन रुकती है।",
    lang: "hi",
  }),
} satisfies Record<ShowName, PodcastShow>;
