/*
 * Assembles one long investigation into 300 ponds, using a wide range of the element builders, and
 * generates its closing table instead of spelling out the rows. Two word lists are combined into
 * village names, each name is given a cost and a finding by arithmetic on its position, and the
 * rows are spread into the table in the last card. Nothing is random, so the register comes out
 * the same on every load. The totals in the chart and the text are typed by hand and have to agree
 * with the findings list.
 */
import { newsletters } from "../../../../data/config/outlet";
import {
  alsoRead,
  answer,
  callToAction,
  attachment,
  bigFact,
  blockquote,
  blurb,
  brokenEmbed,
  gallery,
  image,
  delayedChart,
  socialPost,
  question,
  quiz,
  quote,
  references,
  soundPlayer,
  summary,
  table,
  text,
  title,
  video,
  videoFrame,
} from "../../builders/elements";
import { card, cardWithNewsletters, createStory } from "../../builders/story";
import { hours } from "../../builders/time";
import { harish } from "../../people";
import { khetiKisani, zameenSe } from "../../sections";

/**
 * Fifteen beginnings, split at single spaces. A doubled space would add an empty beginning, and
 * with it twenty names that are bare endings.
 */
const nameBeginnings = "टपकन सुरसुर ढिबरी चुनमुन कुकड़ू गुलगुल बतकही झुमरू पोखरू मटकू लपसी तुरई ककड़ू भुट्टू खुरपू".split(" ");
/**
 * Twenty endings, which with the fifteen beginnings give exactly the 300 names the story needs.
 * Adding or removing a word in either list changes the number of rows.
 */
const nameEndings = "पुर खेड़ा टोला डीह गाँव कलाँ खुर्द डाँड़ सरा टिकरा बहरा पाली घाट गढ़ी मऊ नवाँ कोना पार तरा झिर".split(" ");
/**
 * Names come out in blocks of twenty that share a beginning, so the name at index 20 is the first
 * with the second beginning.
 */
const placeNames = nameBeginnings.flatMap((village) => nameEndings.map((ending) => village + ending));

/** The reporters' findings. The numbers are running totals: 118 ponds have water, the next 53 are dry. */
const findings = [
  [118, "तालाब, पानी सहित"],
  [171, "तालाब, सूखा"],
  [236, "गड्ढा"],
  [279, "सिर्फ़ बोर्ड"],
  [296, "खेत"],
  [299, "पिछले साल वाला तालाब"],
  [300, "क्रिकेट का मैदान"],
] as const;

const register = placeNames.map((place, i) => {
  // Scatters the findings so that they don't appear in blocks. As 113 and 300 have no common
  // factor, every rank from 0 to 299 turns up exactly once, which keeps the totals exact. Rows 1,
  // 2 and 3 get ranks 11, 124 and 237: water, a dry pond and a mere board. Another multiplier must
  // also share no factor with the number of names.
  const rank = (i * 113 + 11) % placeNames.length;
  // The first total above the rank wins, so the findings must stay in ascending order. Rank 117
  // still has water and rank 118 is dry. The fallbacks give an empty cell if no total is high
  // enough, which can't happen while the last one equals the number of names.
  const [, finding = ""] = findings.find(([upTo]) => rank < upTo) ?? [];
  // Costs run from 3.2 to 8.1 lakh in steps of 0.1 and repeat every 50 rows: the first five are
  // 3.2, 4.5, 5.8, 7.1 and 3.4. toFixed keeps one decimal and hides floating-point remainders.
  return [String(i + 1), place, `₹${(3.2 + ((i * 13) % 50) / 10).toFixed(1)} लाख`, finding];
});

/**
 * The chart's counts add up to 300 and its percentages to 100. They follow from the differences
 * between the running totals, such as 236 - 171 = 65 pits, and its last bar joins the three
 * smallest groups: 17 + 3 + 1 = 21. The sound player has thirteen recordings because the text
 * mentions thirteen microphones.
 */
export const teenSauTalab = createStory({
  id: "hindi-teen-sau-talab",
  headline: "सरकार ने 300 तालाब खोदे। हम बाल्टी लेकर निकले",
  cardHeadline: "300 तालाब, एक बाल्टी और पाँच महीने",
  subheadline: "118 में पानी मिला। बाक़ी में कहीं गड्ढा था, कहीं बोर्ड, और एक जगह छक्का लग रहा था।",
  section: zameenSe,
  otherSections: [khetiKisani],
  authors: [harish],
  tags: ["पानी", "पंचायत", "बुंदेलखंड"],
  publishedAgo: hours(8),
  updatedAgo: hours(1.6),
  picture: "paddy-field",
  caption: "तालाब नंबर 7। इसे गाँव ने ख़ुद खोदा था, इसलिए यह सूची में नहीं होना चाहिए था। है",
  alsoRead: ["hindi-tanker-ki-ghanti", "hindi-solar-pump"],
  cards: [
    card(
      summary(
        "300 तालाबों की सरकारी सूची, पाँच महीने, एक बाल्टी। रास्ते में जो मिला, वह पूरी सूची, काग़ज़ों और मेंढकों की आवाज़ के साथ यहाँ है।",
      ),
      text(`
        तालाब जाँचने का हमारा तरीक़ा सीधा था। किनारे पर खड़े होकर बाल्टी डालिए। भर जाए तो तालाब, खनके तो गड्ढा, और
        रखने की जगह न मिले तो फ़ाइल।

        चार साल में तीन ज़िलों की पंचायतों ने 300 तालाब खुदवाए। हर एक की लंबाई, गहराई और लागत रजिस्टर में दर्ज है।
        रजिस्टर हमें नौ महीने और दो अपीलों के बाद मिला। उसमें सब कुछ था, बस यह नहीं कि तालाब तक जाते कैसे हैं।
      `),
      video("kstTalab001"),
    ),
    card(
      title("बाल्टी ने क्या बताया"),
      delayedChart(
        "सूची के 300 तालाबों में से",
        ["पानी मिला", "118", 39],
        ["गड्ढा मिला", "65", 22],
        ["सूखा तालाब", "53", 18],
        ["सिर्फ़ बोर्ड", "43", 14],
        ["कुछ और", "21", 7],
      ),
      gallery(
        image("paddy-field", "नंबर 7। पानी इतना साफ़ कि मछली को शर्म आती है"),
        image("water-queue", "नंबर 42 के बोर्ड के नीचे लगी कतार। बोर्ड पर छाया अच्छी है"),
        image("cricket-ground", "नंबर 300। मिड-ऑन पर तालाब की गहराई लिखी है, ढाई मीटर"),
      ),
      bigFact("₹7.8 करोड़", "उन तालाबों पर ख़र्च, जिनमें बाल्टी नहीं डूबी"),
    ),
    card(
      title("साहब से बातचीत"),
      text("कार्यक्रम अधिकारी बृजकिशोर पटसारिया ने 214 तालाब पास किए हैं। वे हमसे दफ़्तर के कूलर के पास मिले।"),
      question("आप कैसे जाँचते हैं कि तालाब खुद गया?"),
      answer("मज़दूरी का भुगतान हो गया, मतलब खुद गया।"),
      question("और अगर मज़दूरी का भुगतान न हुआ हो?"),
      answer("तब भी खुद गया। भुगतान होता रहता है।"),
      question("नंबर 300 पर क्रिकेट का मैदान है।"),
      answer(`
        बरसात में आइए। उस मैदान पर इतना पानी भरता है कि दो साल से फ़ाइनल नहीं हो पाया। तकनीकी रूप से वह हमारा सबसे
        कामयाब तालाब है।
      `),
      quote("भुगतान होता रहता है।", "बृजकिशोर पटसारिया, कार्यक्रम अधिकारी"),
      socialPost("सभी 300 तालाब लबालब! जल ही जीवन है 💧", "ज़िला जल मिशन, मई की दोपहर"),
    ),
    card(
      title("तालाब की आवाज़"),
      text("भरे तालाब की पहचान रात को होती है। मेंढक झूठ नहीं बोलते। हमने तेरह जगह माइक रखा।"),
      soundPlayer(
        "नंबर 7, रात के दो बजे",
        "नंबर 19, मेंढक और पंप",
        "नंबर 42, सन्नाटा",
        "नंबर 88, एक भैंस",
        "नंबर 131, दूर की बारात",
        "नंबर 164, अकेला मेंढक",
        "नंबर 205, बोर्ड, हवा में",
        "नंबर 212, उद्घाटन के अगले दिन",
        "नंबर 230, बगुला, एक पैर पर",
        "नंबर 251, ठेकेदार का फ़ोन",
        "नंबर 274, सूखी मिट्टी, चटकती हुई",
        "नंबर 288, बच्चे और एक टायर",
        "नंबर 300, हाउज़ैट",
      ),
    ),
    card(
      title("उद्घाटन, और अगली सुबह"),
      text("नंबर 131 का उद्घाटन टैंकर से पानी भरकर हुआ। विभाग की फ़िल्म में टैंकर नहीं दिखता।"),
      videoFrame("dailymotion", "kstUdghatan"),
      text("अगली सुबह हम फिर गए।"),
      videoFrame("vimeo", "kstSubah01"),
      blockquote("जल संरचना भुगतान की तिथि से पूर्ण मानी जाएगी, चाहे उसमें जल हो या न हो।", "कार्य निर्देशिका, कंडिका 17"),
      quiz("talab"),
    ),
    card(
      text(`
        नंबर 7 को सत्तर साल की फुलिया बाई ने दिखाया। उन्होंने कहा कि यह तालाब उनकी सास ने खोदा था, और सरकार ने पिछले साल।
        “दोनों ने अच्छा किया,” वे हँसीं। “पर मिट्टी मेरी सास के हाथ में लगी थी।”
      `),
      blurb("मिट्टी मेरी सास के हाथ में लगी थी।"),
      references(
        { name: "तालाबों का रजिस्टर", description: "तीन ज़िले, सूचना के अधिकार से" },
        { name: "कार्य निर्देशिका, कंडिका 17", description: "दफ़्तर में पढ़ी गई, कूलर के पास" },
      ),
      alsoRead(),
      callToAction("बाल्टी 140 रुपये की थी। बाक़ी ख़र्च पाठकों ने उठाया।"),
    ),
    cardWithNewsletters(
      [newsletters.hindi.title],
      title("पूरी सूची"),
      text("रजिस्टर के सारे तालाब, उसी क्रम में। आपके गाँव वाला ग़लत लिखा हो तो हमें लिखिए। बाल्टी अब भी गाड़ी में है।"),
      table(["नंबर", "गाँव", "ख़र्च", "क्या मिला"], ...register),
      attachment("तालाबों का रजिस्टर.pdf"),
      text("विभाग का अपना नक़्शा भी है। उद्घाटन वाले दिन चल रहा था।"),
      brokenEmbed(),
    ),
  ],
});
