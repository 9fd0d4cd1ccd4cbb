/*
 * Builds the sample podcast episodes in Hindi at module load, with the same two exports as the
 * English module. The keyed episodes are created first, then spread into the full list, so a story
 * or transcript that refers to one by key gets the very object that is listed. `podcasts/index.ts`
 * imports both exports, renames the keyed one to keep it apart from its English namesake, and
 * merges the two. `transcripts.ts` takes the id of `kuenKiYaad` from that merged object, so
 * renaming this key has to be done there too.
 */
import { days, hours } from "../builders/time";
import { siteUrl } from "../site";
import { createEpisode } from "./episode";
import { shows } from "./shows";

/**
 * These constants must come before the episodes, because `createEpisode` reads the show's fields
 * immediately. The language of an episode comes from its show and not from this module or the text
 * of the draft, so an episode added under a show whose `lang` is "en" would be marked as English
 * even with a Hindi title.
 */
const { diyaTale, raatKaRadio, monsoonLedger, backBench, lastPlatform } = shows;

/** Episodes that stories embed. */
export const embeddedEpisodes = {
  kuenKiYaad: createEpisode(diyaTale, {
    title: "कुएँ की याददाश्त",
    subtitle: "गाँव का सबसे पुराना गवाह बोलता नहीं, गूँजता है।",
    duration: "30:15",
    publishedAgo: hours(12),
    cover: "water-queue",
    summary: `
      <p>कुएँ में मुँह डालकर अपना नाम पुकारिए। जितनी देर में नाम लौटे, पानी उतना ही नीचे है। सूखापुर कलाँ के बच्चे यह खेल
      खेलते हैं और बूढ़े चुपचाप गिनते हैं।</p>
      <p><strong>Timecodes:</strong></p>
      <p>0:00 नाम पुकारने का खेल</p>
      <p>5:20 गेंदाबाई की रस्सी</p>
      <p>14:45 सबसे नीचे क्या निकला</p>
      <p>23:10 किसने उसे पहचाना</p>
      <p>पूरी ख़बर <a href="${siteUrl}/2026/hindi-podcast/hindi-diya-tale-kuen-ki-yaad">यहाँ पढ़िए</a>।</p>`,
  }),
  aakhriCinema: createEpisode(raatKaRadio, {
    title: "आख़िरी शो, आख़िरी टिकट",
    subtitle: "एक बंद सिनेमाघर, एक टिकट-बाबू और वह गाना, जो इंटरवल में बजता था।",
    duration: "26:40",
    publishedAgo: days(391),
    cover: "cinema-hall",
    summary: `
      <p>सीट नंबर जी-17 हमेशा ख़ाली रखी जाती थी। टिकट-बाबू शंभूनाथ ने बीस साल तक किसी को नहीं बताया कि क्यों।</p>
      <p><strong>00:00 - 08:30</strong> टॉर्च वाला आदमी</p>
      <p><strong>08:30 - 18:00</strong> इंटरवल का गाना</p>
      <p><strong>18:00 - 26:40</strong> जी-17</p>`,
  }),
};

/**
 * Titles also become aliases: each run of characters other than letters, marks and digits turns
 * into one hyphen, and hyphens at the ends are cut. "दो मिनट का स्टॉप" gives "दो-मिनट-का-स्टॉप";
 * its vowel signs survive because marks are kept. `isForSubscribers` turns `status_type` into
 * "draft" instead of "published", whereas `hasNoAudio` is copied to the episode as it is. Line
 * breaks in a summary collapse to single spaces, so long text can be wrapped freely. Ages are
 * relative to `sandboxStartTime`; the embedded cinema episode, 391 days old, falls in an earlier
 * calendar year whatever the start date.
 */
export const hindiEpisodes = [
  ...Object.values(embeddedEpisodes),

  createEpisode(diyaTale, {
    title: "बरगद के नीचे की अदालत",
    subtitle: "यहाँ वकील नहीं होते, सिर्फ़ वे लोग होते हैं जिन्हें कल भी एक-दूसरे से मिलना है।",
    duration: "24:30",
    publishedAgo: days(6),
    summary: `
      <p>00:00 to 07:10 जूते बाहर, बात अंदर</p><p>07:10 to 16:20 गवाह की चाय</p>
      <p>16:20 to 24:30 फ़ैसला, जिसे किसी ने लिखा नहीं</p>`,
  }),
  createEpisode(diyaTale, {
    title: "डाकिये की आख़िरी चिट्ठी",
    subtitle: "सैंतीस साल दूसरों की चिट्ठियाँ बाँटीं। एक उनकी अपनी थी।",
    duration: "21:05",
    publishedAgo: days(13),
    cover: "old-letters",
    summary: `
      <p>रामदुलारे ने चिट्ठी रख ली थी, खोली नहीं। हमने पूछा, क्यों? वे बोले, जवाब देना पड़ता।</p>
      <ul><li>0:00 साइकिल की घंटी</li><li>9:15 बिना पते का लिफ़ाफ़ा</li><li>17:30 वे उसे खोलते हैं</li></ul>`,
  }),
  createEpisode(diyaTale, {
    title: "वह बाघ, जो गाँव का नाम जानता था",
    subtitle: "जंगल और आँगन के बीच एक लालटेन भर का फ़ासला है।",
    duration: "28:20",
    publishedAgo: days(20),
    isForSubscribers: true,
    cover: "forest-path",
    summary: `
      <p>हम रात 10:30 बजे मिलते हैं, क्योंकि बाघ भी तभी मिलता है।</p>
      <p>0:00 पैरों के निशान</p><p>11:00 लालटेन</p><p>22:40 सुबह की गिनती</p>`,
  }),
  createEpisode(diyaTale, {
    title: "आवाज़ ठीक कर रहे हैं: हाट की रात",
    subtitle: "यह एपिसोड इतवार को आएगा।",
    duration: "1:00",
    publishedAgo: hours(30),
    hasNoAudio: true,
    summary: "<p>रिकॉर्डर में हाट की इतनी आवाज़ें हैं कि कहानी ढूँढ़नी पड़ रही है।</p>",
  }),

  createEpisode(raatKaRadio, {
    title: "चौकीदार की सीटी",
    subtitle: "रात के ढाई बजे पूरी कॉलोनी में सिर्फ़ दो लोग जागते हैं। दूसरा कौन है?",
    duration: "18:45",
    publishedAgo: days(2),
    cover: "housing-towers",
    summary: "<p>सीटी दो बार: सब ठीक है। तीन बार: चाय ख़त्म है।</p>",
  }),
  createEpisode(raatKaRadio, {
    title: "माँ की लोरी, पिता की आवाज़ में",
    subtitle: "उन्हें बोल याद नहीं थे। धुन कभी नहीं भूले।",
    duration: "0:52",
    publishedAgo: days(4),
    summary: "बावन सेकंड की लोरी। 0:20 पर एक बच्चा सो जाता है।",
  }),
  createEpisode(raatKaRadio, {
    title: "रात की ट्रेन के मुसाफ़िर",
    subtitle: "स्लीपर डिब्बा, नीली बत्ती और वे बातें, जो सुबह कोई नहीं दोहराता।",
    duration: "29:30",
    publishedAgo: days(11),
    cover: "night-train",
    summary: `
      <p><b>0:00 ऊपर वाली बर्थ</b></p><p><b>8:40 पूड़ी और अचार</b></p><p><b>19:55 उतरने से पहले का आधा घंटा</b></p>`,
  }),
  createEpisode(raatKaRadio, {
    title: "फ़रमाइश: वह गाना, जो किसी को नहीं मिलता",
    subtitle: "चार सौ चिट्ठियाँ एक ही गाना माँगती हैं। रिकॉर्ड किसी के पास नहीं।",
    duration: "23:00",
    publishedAgo: days(25),
    isForSubscribers: true,
    summary: "<p>हमने उसे ढूँढ़ लिया। फिर समझ आया कि वह खोया क्यों था।</p>",
  }),

  createEpisode(monsoonLedger, {
    title: "पहली बूँद का हिसाब",
    subtitle: "मौसम विभाग ने कहा सोमवार। चींटियों ने कहा शनिवार।",
    duration: "20:20",
    publishedAgo: days(7),
    cover: "monsoon-street",
    summary: `
      <p>सात ज़िले, सात डायरियाँ।</p><p>0:00 चींटियाँ</p><p>6:35 छत की पहली बाल्टी</p><p>15:10 शनिवार</p>`,
  }),
  createEpisode(monsoonLedger, {
    title: "जिस खेत में नाव चली",
    subtitle: "पिछले साल यहाँ सरसों थी। इस साल पतवार है।",
    duration: "25:45",
    publishedAgo: days(14),
    cover: "paddy-field",
    summary: `
      <p>00:00 – 09:00 पानी आता है</p><p>09:00 – 19:30 पानी रहता है</p><p>19:30 – 25:45 पानी का बिल</p>`,
  }),
  createEpisode(monsoonLedger, {
    title: "बारिश यहाँ से मुड़ गई",
    subtitle: "बादल दिखे, गरजे, और अगले ज़िले में जाकर बरसे।",
    duration: "17:15",
    publishedAgo: days(21),
    summary: "<p>सूखे का पटवारी बताता है कि नौ मिलीमीटर को दस कैसे लिखा जाता है, और कब नहीं।</p>",
  }),
  createEpisode(monsoonLedger, {
    title: "मुआवज़े की कतार",
    subtitle: "टोकन नंबर 212, खिड़की नंबर 1, और लंच का वक़्त।",
    duration: "22:10",
    publishedAgo: days(28),
    isForSubscribers: true,
    cover: "water-queue",
    summary: "<p>कतार में सबसे आगे वह आदमी है, जिसका खेत अब नदी में है। उससे खेत की फ़ोटो माँगी गई है।</p>",
  }),

  createEpisode(backBench, {
    title: "आसमान नीला है, तो रात में नीला कहाँ जाता है?",
    subtitle: "सवाल सातवीं की रुख़साना का, जवाब एक ऐसे सर का, जिन्हें रात भर नींद नहीं आई।",
    duration: "11:40",
    publishedAgo: days(1.5),
    cover: "village-school",
    summary: `
      <p>0:00 सवाल</p><p>2:15 पहला जवाब, जो ग़लत था</p><p>7:50 दूसरा जवाब</p>
      <p>अपना सवाल <a href="${siteUrl}/hindi/sawaal?at=2:15">यहाँ भेजिए</a>।</p>`,
  }),
  createEpisode(backBench, {
    title: "गणित से डर किसे लगता है, और गणित को किससे?",
    subtitle: "एक शिक्षिका मानती हैं कि उन्हें भी भिन्न अच्छी नहीं लगती थी।",
    duration: "14:25",
    publishedAgo: days(8.5),
    summary: "<p>आधे घंटे का एक चौथाई कितना हुआ? बस, उतना ही लंबा है यह एपिसोड। लगभग।</p>",
  }),
  createEpisode(backBench, {
    title: "इतिहास में हमारा गाँव क्यों नहीं है?",
    subtitle: "किताब में राजा हैं, लड़ाइयाँ हैं, तारीख़ें हैं। हम कहाँ थे?",
    duration: "16:05",
    publishedAgo: days(15.5),
    isForSubscribers: true,
    summary: "<p>पिछली बेंच ने अपना पाठ ख़ुद लिखा। मास्टरजी ने उसमें तीन ग़लतियाँ निकालीं और एक मेडल दिया।</p>",
  }),

  createEpisode(lastPlatform, {
    title: "दो मिनट का स्टॉप",
    subtitle: "ट्रेन दो मिनट रुकती है। इतने में यहाँ एक बाज़ार लगता है और उठ जाता है।",
    duration: "19:50",
    publishedAgo: days(5),
    cover: "railway-platform",
    summary: `
      <p>00:00 - 06:00 सिग्नल हरा होने से पहले</p><p>06:00 - 08:00 वे दो मिनट</p>
      <p>08:00 - 19:50 सन्नाटा, और अगली ट्रेन का इंतज़ार</p>`,
  }),
  createEpisode(lastPlatform, {
    title: "स्टेशन मास्टर का बग़ीचा",
    subtitle: "हर ट्रेन के नाम का एक पौधा है। जो ट्रेन बंद हुई, उसका भी।",
    duration: "15:30",
    publishedAgo: days(19),
    summary: "<p>पैसेंजर ट्रेन का गुलाब सबसे लेट खिलता है।</p>",
  }),
  createEpisode(lastPlatform, {
    title: "प्रतीक्षालय में रहने वाली औरत",
    subtitle: "वह किसी ट्रेन का इंतज़ार नहीं कर रही। यह उसका पता है।",
    duration: "27:05",
    publishedAgo: days(33),
    isForSubscribers: true,
    summary: "<p>उनकी चिट्ठियाँ प्लेटफ़ॉर्म नंबर दो पर आती हैं।</p>",
  }),
];
