/*
 * Sets up one live blog about a village council, whose entries are spread over past and future so
 * that it goes on growing while it is being read. Each entry is made by keyEvent or liveEntry,
 * which take a time offset first and then the same elements as any card. A positive offset is an
 * age and a negative one lies ahead. The array runs from the latest entry to the earliest, so the
 * story is read upwards from the bottom: the council sits down, the engineer arrives, and the
 * verdict comes at the top.
 */
import { bigFact, image, quote, text, title } from "../../builders/elements";
import { keyEvent, createStory, liveEntry } from "../../builders/story";
import { hours, minutes } from "../../builders/time";
import { gurveer, harish } from "../../people";
import { rajneeti, zameenSe } from "../../sections";

/**
 * The offsets run from -minutes(10) to -minutes(1), then on to 4 minutes, 41 minutes and 2 hours,
 * so ten entries are still to come and three are already there. A new entry belongs where its
 * offset keeps that order, and one at the top needs an offset below -10 minutes. The age of 3
 * hours puts publication before the oldest entry. The verdict's 331 raised hands are out of the
 * 340 people in the subheadline, so those two numbers go together. The cardHeadline is a shorter
 * form of the headline, without the place name.
 */
export const peepalKiSadak = createStory({
  id: "hindi-peepal-ki-sadak-live",
  template: "live-blog",
  headline: "लाइव: पीपल हटेगा या सड़क मुड़ेगी? नासपुर की पंचायत बैठी है",
  cardHeadline: "लाइव: पीपल हटेगा या सड़क मुड़ेगी?",
  subheadline: "चार लेन की सड़क के ठीक बीच में 120 साल का एक पेड़ है। उसके नीचे 340 लोग बैठे हैं, और एक इंजीनियर, जो खड़ा है।",
  summary: "फ़ैसला उसी की छाया में होना है, जिस पर फ़ैसला होना है।",
  section: rajneeti,
  otherSections: [zameenSe],
  authors: [gurveer, harish],
  tags: ["पंचायत", "आंदोलन"],
  publishedAgo: hours(3),
  updatedAgo: minutes(2),
  picture: "village-school",
  caption: "पंचायत इसी पेड़ के नीचे लगती है। पेड़ का पक्ष अब तक किसी ने नहीं पूछा",
  metadata: { "is-closed": false },
  cards: [
    // These entries appear one by one, each a minute after the last, once the story has been requested.
    keyEvent(
      -minutes(10),
      title("फ़ैसला: सड़क मुड़ेगी"),
      text(`
        340 में से 331 हाथ उठे। सड़क पीपल से सात मीटर बाईं ओर से जाएगी, और उस मोड़ का नाम होगा ‘पूछकर मुड़िए’। इंजीनियर ने
        नक़्शे पर पेंसिल से पेड़ बनाया। पहली बार। यह लाइव ब्लॉग यहीं समाप्त होता है, छाया जारी है।
      `),
    ),
    liveEntry(
      -minutes(9),
      text("गिनती हो रही है। दो लोगों ने दोनों हाथ उठा दिए हैं। वे माने जाएँगे या नहीं, इस पर अलग से वोट होगा।"),
    ),
    liveEntry(
      -minutes(8),
      text("<b>इंजीनियर बैठ गए हैं।</b> किसी ने खाट खिसका दी थी। बैठते ही उन्होंने ऊपर देखा, और काफ़ी देर तक देखते रहे।"),
    ),
    keyEvent(
      -minutes(7),
      title("ठेकेदार ने भी हाथ खड़ा किया"),
      text(`
        ठेकेदार रमाशंकर बिसौरिया ने माना कि पेड़ काटने से मोड़ देना सस्ता पड़ेगा। फिर उन्होंने कहा कि यह बात बाहर न जाए।
        यह बात बाहर जा चुकी है।
      `),
    ),
    liveEntry(-minutes(6), text("चाय आ गई। पंचायत ने तय किया है कि कप ख़ाली होने तक कोई किसी की बात नहीं काटेगा।")),
    liveEntry(
      -minutes(5),
      text("छठी की सरिता ने बताया कि पेड़ का घेरा सात बच्चों के हाथ फैलाने जितना है। इंजीनियर ने नोट किया: ‘7 बच्चे’।"),
      image("village-school", "नाप के लिए बुलाए गए सात में से पाँच बच्चे। दो ऊपर हैं"),
    ),
    keyEvent(
      -minutes(4),
      title("सबसे पुरानी गवाह बोलीं"),
      text("चौरासी साल की रामप्यारी बाई ने कहा कि उनकी शादी इसी पेड़ के नीचे तय हुई थी। पेड़ से उन्हें कोई शिकायत नहीं।"),
      quote("आदमी बदल गया होता, पेड़ नहीं बदला।", "रामप्यारी बाई, 84"),
    ),
    liveEntry(-minutes(3), text("माइक ख़राब था, ठीक हो गया। पिछले बीस मिनट के भाषण दोबारा होंगे, छोटे करके।")),
    liveEntry(-minutes(2), text("एक बंदर प्रस्ताव की कॉपी लेकर ऊपर चला गया है। सचिव के पास फ़ोटोकॉपी है।")),
    liveEntry(
      -minutes(1),
      text("<b>नासपुर से हरीश:</b> नक़्शा ज़मीन पर बिछा है। पेड़ उस पर नहीं है। जो नक़्शे पर बैठे हैं, वे उसकी छाया में हैं।"),
    ),
    keyEvent(
      minutes(4),
      title("इंजीनियर पहुँचे"),
      text("वे अपने साथ नक़्शा, फ़ीता और एक आरी वाला लाए हैं। आरी वाला गाँव का भाँजा निकला। उसे खाना खिलाया जा रहा है।"),
    ),
    liveEntry(
      minutes(41),
      text("गाँव ने हिसाब लगाया है कि पेड़ कटा तो पंचायत बैठने के लिए टेंट का किराया साल में 38,000 रुपये आएगा।"),
      bigFact("1.2 डिग्री", "पीपल के नीचे और सड़क के बीच का फ़र्क़, हमारे थर्मामीटर पर, सुबह नौ बजे"),
    ),
    keyEvent(
      hours(2),
      title("पंचायत बैठ गई"),
      text("ढोल बजा, दरी बिछी। पहला सवाल यह कि कुर्सी पर कौन बैठेगा। कुर्सी एक है, इसलिए सब दरी पर हैं।"),
    ),
  ],
});
