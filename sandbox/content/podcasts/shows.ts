import { showIds } from "../../../data/config/outlet";
import { podcastShows } from "../../../data/config/podcastShows";
import type { PodcastShow } from "../../../data/records/podcast";
import { nullField } from "../desk/nullField";
import { picture, type PictureName } from "../desk/pictures";

type ShowName = keyof typeof showIds;

/** Without `texts`, the show uses those of the app's list of private feeds. */
function show(
  name: ShowName,
  cover: PictureName,
  texts?: Pick<PodcastShow, "title" | "summary" | "lang">,
): PodcastShow {
  const id = showIds[name];
  const showTexts = texts ?? podcastShows.find((podcastShow) => podcastShow.id === id);
  if (!showTexts) throw new Error(`The show "${name}" has no texts`);
  return { ...showTexts, id, cover: picture(cover).key };
}

/** All podcast shows. Their `cover` is a key of the media store. */
export const shows = {
  downstream: show("downstream", "podcast-river"),
  inkedFinger: show("inkedFinger", "podcast-finger"),
  faceToFace: show("faceToFace", "podcast-faces"),
  looseThread: show("looseThread", "podcast-thread", {
    title: "Loose Thread",
    summary: "Cases that were closed too soon, taken up again by the reporters who couldn’t let go of them.",
    lang: "en",
  }),
  courtNotes: show("courtNotes", "podcast-scales", {
    title: "Court Notes",
    summary: nullField,
    lang: "en",
  }),
  sundayReel: show("sundayReel", "podcast-reel", {
    title: "Sunday Reel",
    summary: "One film a week, and the argument that it started at our desk.",
    lang: "en",
  }),
  diyaTale: show("diyaTale", "podcast-lamp"),
  raatKaRadio: show("raatKaRadio", "podcast-moon", {
    title: "रात का रेडियो",
    summary: "दिन का शोर थमने के बाद सुनने की बातें: पुराने गाने, पुरानी चिट्ठियाँ, और वे लोग जो रात भर जागते हैं।",
    lang: "hi",
  }),
  monsoonLedger: show("monsoonLedger", "podcast-ledger", {
    title: "बरसात का बहीखाता",
    summary: "एक बरसात, सात ज़िले: किसका खेत डूबा, किसका सूखा, और हिसाब किसने रखा।",
    lang: "hi",
  }),
  fieldNews: show("fieldNews", "podcast-field", {
    title: "खेत से ख़बर",
    summary: "मंडी, मेड़ और नहर की इस हफ़्ते की ख़बरें, उन्हीं की ज़बानी जो वहाँ काम करते हैं।",
    lang: "hi",
  }),
  backBench: show("backBench", "podcast-bench", {
    title: "पिछली बेंच",
    summary: "स्कूल में जो सवाल पूछने की हिम्मत नहीं हुई, वे यहाँ पूछे जाते हैं, और शिक्षक जवाब देते हैं।",
    lang: "hi",
  }),
  lastPlatform: show("lastPlatform", "podcast-platform", {
    title: "आख़िरी प्लेटफ़ॉर्म",
    summary: "रिपोर्टर छोटे स्टेशनों पर उतरते हैं और उन लोगों से मिलते हैं, जिनके लिए वहाँ ट्रेन रुकती है।",
    lang: "hi",
  }),
} satisfies Record<ShowName, PodcastShow>;
