/*
 * Provides three live question-and-answer stories at different distances from their event: one
 * about to start, one under way and one days off. The first gives its start as a span from now
 * through startsIn, while the others put a formatted time in their metadata, calculated from
 * sandboxStartTime when the module loads.
 */
import { callToAction, text, video } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { days, hours, formatIndianTime, minutes, sandboxStartTime } from "../../builders/time";
import { harish, nooria } from "../../people";
import { khetiKisani, samaj, zameenSe } from "../../sections";

/**
 * The short wait lets the change from announced to live be seen within minutes. Its cardHeadline
 * says the event starts soon, so it suits the time before the start.
 */
export const kirayaSawal = createStory({
  id: "hindi-sawal-kiraye-ka-ghar",
  template: "live-qa",
  headline: "हमसे पूछिए, लाइव: किराये का घर, और उसमें आपके हक़",
  cardHeadline: "थोड़ी देर में लाइव: किराये का घर और आपके हक़",
  subheadline: "मकान मालिक की चाय तक सब ठीक था। काग़ज़ नूरिया बशीन पढ़ेंगी।",
  section: samaj,
  authors: [nooria],
  tags: ["अदालत", "बातचीत"],
  publishedAgo: hours(15),
  picture: "housing-towers",
  caption: "हर खिड़की के पीछे एक करार है। आधे करार ज़बानी हैं",
  startsIn: minutes(3),
  cards: [
    card(
      video("kstHamse001"),
      text(`
        डिपॉज़िट कब लौटेगा? ‘रंगाई’ कितनी बार कट सकती है? क्या सचमुच कोई आपसे पूछ सकता है कि रसोई में क्या पकता है? एक
        घंटा, आपके सवाल, और क़ानून की किताब, जिस पर चाय गिर चुकी है।
      `),
      callToAction("यह घंटा सबके लिए खुला है, क्योंकि कुछ पाठक इसका ख़र्च उठाते हैं।"),
    ),
  ],
});

/**
 * Subtracting puts the event in the past: with a start time of 10:00 it began at 9:46, which fits
 * a headline saying it is live now.
 */
export const pensionSawal = createStory({
  id: "hindi-sawal-pension-ki-qatar",
  template: "live-qa",
  headline: "अभी लाइव: पेंशन की कतार में अँगूठा क्यों नहीं लगता?",
  subheadline: "खेत में घिसी उँगलियाँ मशीन नहीं पहचानती। उसके बाद क्या करें, हरीश डुमरेवाल बता रहे हैं।",
  section: zameenSe,
  authors: [harish],
  tags: ["पंचायत", "महिलाएँ"],
  publishedAgo: days(1.3),
  picture: "water-queue",
  caption: "कतार वही है, बस आज पानी की जगह पेंशन है",
  metadata: { "event-date": formatIndianTime(sandboxStartTime - minutes(14)) },
  cards: [
    card(
      video("kstHamse001"),
      text("अँगूठा न लगे तो आँख, आँख न लगे तो काग़ज़, काग़ज़ न माने तो यह वीडियो दिखाइए। नियम की कंडिका भी साथ में पढ़ी जाएगी।"),
    ),
  ],
});

/**
 * Adding puts the event ahead, 97 hours after the start time. The extra hour keeps at least four
 * full days to go during the first hour, as the subheadline promises.
 */
export const beejSawal = createStory({
  id: "hindi-sawal-ghar-ka-beej",
  template: "live-qa",
  headline: "हमसे पूछिए, लाइव: घर का बीज बचाएँ कैसे?",
  subheadline: "चार दिन बाद, बुआई से पहले। कोदो, कुटकी और एक लौकी, जिसका नाम भी है।",
  section: khetiKisani,
  authors: [harish],
  tags: ["खेती", "बातचीत"],
  publishedAgo: days(2),
  picture: "farmer-market",
  caption: "जो सबसे अच्छा दिखे, वह बिकेगा नहीं। वही बीज है",
  metadata: { "event-date": formatIndianTime(sandboxStartTime + days(4) + hours(1)) },
  cards: [
    card(
      video("kstHamse001"),
      text("राख, नीम या मटका? हर गाँव का अपना तरीक़ा है, और हर गाँव को दूसरे पर शक। अपना तरीक़ा लेकर आइए।"),
    ),
  ],
});
