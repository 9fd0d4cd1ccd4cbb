/*
 * Gathers five short Hindi pieces that differ from an ordinary article in their form, each naming
 * its template in the createStory call. The two lists share the listicle template and are told
 * apart by their bullets value, while the comic, the pointer to another publication and the film
 * have a template each. The cards are shaped to suit: one per list item, or a single card holding
 * the gallery, the note or the video.
 */
import { gallery, image, text, title, video } from "../../builders/elements";
import { card, introduction, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { abel, devkant, harish } from "../../people";
import { charcha, hindiVideo, samaj, sanskriti } from "../../sections";
import { siteUrl } from "../../site";

/**
 * The list counts down, so card order carries meaning. The introduction is the first of five
 * entries in the array but isn't an excuse: the four cards after it run from number 4 to number 1.
 * The subheadline relies on this, as it calls the fourth the weakest and says nobody has an answer
 * to the first, which is the last card.
 */
export const chaarBahane = createStory({
  id: "hindi-chaar-bahane",
  template: "listicle",
  bullets: "321",
  headline: "दफ़्तर के चार बहाने, घटते क्रम में",
  subheadline: "चौथा सबसे कमज़ोर है। पहले का जवाब आज तक किसी के पास नहीं।",
  section: samaj,
  authors: [devkant],
  tags: ["पंचायत"],
  publishedAgo: days(1.7),
  picture: "parliament-steps",
  caption: "सीढ़ियाँ इकतालीस हैं। फ़ॉर्म नीचे मिलता है",
  cards: [
    introduction(text("पाठकों ने 900 बहाने भेजे। छाँटने वाले साथी अब ख़ुद देर से आते हैं, और वजह बता देते हैं।")),
    card(title("“साहब मीटिंग में हैं।”"), text("मीटिंग हमेशा होती है। साहब कभी-कभी।")),
    card(title("“आज सर्वर डाउन है।”"), text("पूछिए, कब से। जवाब सुनकर आप भी बैठ जाएँगे।")),
    card(title("“यह हमारे यहाँ का नहीं है।”"), text("जिसके यहाँ का है, वह सामने वाली खिड़की है। वह भी यही कहती है।")),
    card(title("“कल आइए।”"), text("इसका कोई जवाब नहीं। कल आता ही है।")),
  ],
});

/**
 * Unlike the countdown above, this order means nothing, as the subheadline says, hence bullets
 * instead of numbers. Cards can be added or moved without renumbering.
 */
export const jholeMein = createStory({
  id: "hindi-safar-ke-jhole-mein",
  template: "listicle",
  bullets: "bullets",
  headline: "लंबे सफ़र के झोले में क्या-क्या हो",
  subheadline: "क्रम का कोई मतलब नहीं। जो ऊपर रखेंगे, वही सबसे बाद में चाहिए होगा।",
  section: samaj,
  authors: [abel],
  tags: ["रेल"],
  publishedAgo: days(2.8),
  picture: "railway-platform",
  caption: "बक्से में कपड़े हैं। ज़रूरत की चीज़ें झोले में",
  cards: [
    card(title("एक चादर"), text("ओढ़ने, बिछाने, परदा करने और पड़ोसी से दोस्ती करने के लिए।")),
    card(title("ताला और चेन"), text("सामान के लिए। नींद अलग से आती है।")),
    card(title("पूड़ी, आलू, अचार"), text("जितने लोग साथ हैं, उससे तीन ज़्यादा के लिए।")),
  ],
});

/**
 * The gallery tells the story in sequence, from Monday to Friday, so its images can't be
 * reordered. The subheadline promises four pictures, which must match the number of image() calls.
 */
export const bakriComic = createStory({
  id: "hindi-comic-bakri-aur-file",
  template: "paywall-comics",
  headline: "कॉमिक: बकरी और फ़ाइल",
  subheadline: "चार चित्र, एक फ़ाइल, कोई गवाह नहीं।",
  section: sanskriti,
  authors: [abel],
  tags: ["तस्वीरें"],
  publishedAgo: days(3.2),
  picture: "wind-turbines",
  caption: "बाएँ, संदिग्ध। साथ में उसके परिचित",
  cards: [
    card(
      gallery(
        image("parliament-steps", "फ़ाइल सोमवार को अंदर गई"),
        image("newsroom", "मंगल को वह “साहब के पास” थी"),
        image("wind-turbines", "बुध को खिड़की खुली रह गई"),
        image("courtroom", "शुक्र को बकरी से पावती माँगी गई"),
      ),
      text("फ़ाइल याद से दोबारा बनाई गई है। बकरी ठीक है, और अनुलग्नक माँग रही है।"),
    ),
  ],
});

/**
 * The metadata key has a hyphen and so needs its quotation marks. Its address is built from
 * siteUrl, so it follows the site's address when that changes.
 */
export const dakMagazine = createStory({
  id: "hindi-aur-kahin-dak-ka-thaila",
  template: "news-elsewhere",
  headline: "और कहीं से: डाकिए का थैला, जो अब पुस्तकालय है",
  subheadline: "बिहार की एक छोटी पत्रिका से, इस हफ़्ते की सबसे अच्छी पढ़ाई।",
  section: charcha,
  authors: [devkant],
  tags: ["चिट्ठियाँ", "बिहार"],
  publishedAgo: days(2.1),
  picture: "old-letters",
  caption: "चिट्ठियाँ कम हुईं तो थैले में जगह निकली",
  metadata: { "reference-url": `${siteUrl}/elsewhere/dak-ka-thaila` },
  cards: [
    card(text("हर शुक्रवार हम एक ऐसी रिपोर्ट बताते हैं, जो हमारी नहीं है। इस बार: एक डाकिया, चालीस किताबें और एक साइकिल।")),
  ],
});

/**
 * The age of 32 hours is a day and a third.
 */
export const jwaarFilm = createStory({
  id: "hindi-dekhiye-jwaar",
  template: "gumlet-video",
  headline: "देखिए: समुद्र के चालीस सेकंड, जिन्हें कहीं नहीं जाना",
  subheadline: "बस, कतार या लिफ़्ट के लिए।",
  section: hindiVideo,
  authors: [harish],
  tags: ["तस्वीरें"],
  publishedAgo: hours(32),
  picture: "sea-wall",
  caption: "एक मंगलवार। समुद्र समय से पहले आ गया था",
  cards: [card(video("kstTide0001"), text("न आवाज़, न संगीत, न सीख। किसी ने कहा नहीं था, इसलिए बनाया।"))],
});
