import { abel, ishita, meher } from "../people";
import { culture, education, samaj, sanskriti, sport } from "../sections";
import type { Series } from "./series";

export const pastimeSeries: readonly Series[] = [
  {
    id: "school-library",
    author: ishita,
    pictures: ["village-school", "book-stall"],
    countRange: [90, 640],
    en: {
      section: education,
      tags: ["Schools", "Books"],
      headline: "The school library in {place} lent {n} books this year",
      fact: "{n} books left the library of the government school in {place} this year, and nearly all of them came back. Last year it was {was}.",
      observations: [
        "Most in demand is a guide to repairing bicycles. It has been repaired itself, with a bicycle patch.",
        "The cupboard has a lock. Its key hangs beside it, where a child of seven can reach.",
        "On Saturdays the teacher reads out the first pages, and stops where it gets good.",
      ],
      outlooks: [
        "Next year’s grant is smaller, and has to be spent on a register.",
        "A retired postman has offered to carry books to the two hamlets across the canal. He knows the way.",
        "The headmistress would like chairs. For now they read under the neem tree, which closes when it rains.",
      ],
    },
    hi: {
      section: samaj,
      tags: ["स्कूल", "किताबें"],
      headline: "{place}: स्कूल की लाइब्रेरी से इस साल {n} किताबें घर गईं",
      fact: "{place} के सरकारी स्कूल की लाइब्रेरी से इस साल {n} किताबें घर गईं, और लगभग सब लौट आईं। पिछले साल {was} गई थीं।",
      observations: [
        "सबसे ज़्यादा माँग साइकिल की मरम्मत वाली किताब की है। उसकी अपनी मरम्मत भी साइकिल के पैच से हुई है।",
        "अलमारी में ताला है। चाबी बग़ल में टँगी है, उतनी ऊँचाई पर, जहाँ सात साल के बच्चे का हाथ पहुँच जाए।",
        "शनिवार को शिक्षिका शुरू के पन्ने पढ़कर सुनाती हैं, और ठीक वहीं रुक जाती हैं, जहाँ मज़ा आने लगता है।",
      ],
      outlooks: [
        "अगले साल का अनुदान कम है, और उसे एक रजिस्टर पर ख़र्च करना ज़रूरी है।",
        "एक रिटायर्ड डाकिए ने नहर पार के दो टोलों तक किताबें पहुँचाने की पेशकश की है। रास्ता उन्हें मालूम है।",
        "प्रधानाध्यापिका को अब कुर्सियाँ चाहिए। अभी बच्चे नीम के नीचे पढ़ते हैं, और बारिश होते ही नीम की छुट्टी हो जाती है।",
      ],
    },
  },
  {
    id: "last-cinema",
    author: meher,
    pictures: ["cinema-hall"],
    countRange: [11, 190],
    en: {
      section: culture,
      tags: ["Cinema"],
      headline: "The last cinema in {place} sold {n} tickets on Friday",
      fact: "{n} people came to the Friday evening show of the last cinema in {place}, which has 600 seats. On the same Friday a year ago it was {was}.",
      observations: [
        "The owner starts on time, even for one. On Tuesday the one was his brother-in-law.",
        "The balcony is closed, since a family of owls moved in. Nobody has complained, the owls least of all.",
        "The interval lasts twenty minutes, because the samosas come from across the road.",
      ],
      outlooks: [
        "A wedding hall has made an offer for the building. So has a coaching centre, a lower one.",
        "The projector comes from a hall that has closed. Its manual bears the name of a third.",
        "On Sunday mornings it shows old films for ten rupees. That is when it fills.",
      ],
    },
    hi: {
      section: sanskriti,
      tags: ["सिनेमा"],
      headline: "{place} के आख़िरी सिनेमाघर में शुक्रवार को {n} टिकट बिके",
      fact: "{place} के आख़िरी सिनेमाघर में शुक्रवार शाम के शो में {n} लोग आए। हॉल में 600 सीटें हैं। पिछले साल उसी शुक्रवार को {was} आए थे।",
      observations: [
        "मालिक शो वक़्त पर शुरू करते हैं, दर्शक एक ही हो तब भी। मंगलवार को वह एक उनके साले थे।",
        "बालकनी बंद है, क्योंकि वहाँ उल्लुओं का एक परिवार रहने लगा है। शिकायत किसी ने नहीं की, उल्लुओं ने तो बिल्कुल नहीं।",
        "इंटरवल बीस मिनट का होता है, क्योंकि समोसे सड़क पार से आते हैं।",
      ],
      outlooks: [
        "इमारत के लिए एक बारातघर ने दाम लगाया है। एक कोचिंग सेंटर ने भी, थोड़ा कम।",
        "प्रोजेक्टर एक बंद हो चुके हॉल से आया है। उसके साथ मिली किताब पर किसी तीसरे हॉल का नाम है।",
        "रविवार की सुबह यहाँ दस रुपये में पुरानी फ़िल्में चलती हैं। हॉल तभी भरता है।",
      ],
    },
  },
  {
    id: "girls-at-cricket",
    author: abel,
    pictures: ["cricket-ground"],
    countRange: [9, 58],
    en: {
      section: sport,
      tags: ["Cricket", "Girls"],
      headline: "{n} girls have signed up for cricket in {place}",
      fact: "{n} girls have put their names down for the morning practice in {place}. Last season there were {was}.",
      observations: [
        "Practice begins at half past five, while the boys are asleep and the ground is free.",
        "They share four helmets, and have become quick at changing them.",
        "The fastest bowler learned in a corridor. Wind still surprises her.",
      ],
      outlooks: [
        "The club has no money for practice nets. A fisherman has lent it an old one of his.",
        "The first match is against the girls’ hostel, which has a bus.",
        "The committee still calls it a trial. The trial is in its third year.",
      ],
    },
    hi: {
      section: samaj,
      tags: ["खेल", "महिलाएँ"],
      headline: "{place}: क्रिकेट के लिए {n} लड़कियों ने नाम लिखवाया",
      fact: "{place} में सुबह के अभ्यास के लिए {n} लड़कियों ने नाम लिखवाया है। पिछले सीज़न में {was} थीं।",
      observations: [
        "अभ्यास साढ़े पाँच बजे शुरू होता है, जब लड़के सो रहे होते हैं और मैदान ख़ाली होता है।",
        "हेलमेट चार ही हैं। उन्हें झटपट बदलने में सब माहिर हो गई हैं।",
        "सबसे तेज़ गेंदबाज़ ने गेंद फेंकना एक गलियारे में सीखा। हवा उन्हें अब भी चौंका देती है।",
      ],
      outlooks: [
        "अभ्यास के नेट के लिए क्लब के पास पैसे नहीं हैं। एक मछुआरे ने अपना पुराना जाल दे दिया है।",
        "पहला मैच छात्रावास की टीम से है। उनके पास बस है।",
        "कमेटी इसे अब भी “प्रयोग” कहती है। प्रयोग का यह तीसरा साल है।",
      ],
    },
  },
  {
    id: "letters-without-address",
    author: ishita,
    pictures: ["old-letters"],
    countRange: [4, 230],
    en: {
      section: culture,
      tags: ["Letters"],
      headline: "{n} letters without an address wait in {place}",
      fact: "The post office in {place} keeps {n} letters that it could not deliver. A year ago there were {was}. None is thrown away.",
      observations: [
        "One is addressed to “the sister with the blue gate”. The gate has been painted twice since.",
        "The postman tries each of them again at festivals, when people are at home and in a good mood.",
        "Most are written to people. Three are written to the same mango tree.",
      ],
      outlooks: [
        "On the last Saturday of the month the shelf is open to anybody who is waiting for a letter.",
        "The head office asked for a list. It was sent, and came back: address incomplete.",
        "Two found their readers this year. One has been answered.",
      ],
    },
    hi: {
      section: sanskriti,
      tags: ["चिट्ठियाँ"],
      headline: "{place} के डाकघर में बिना पते की {n} चिट्ठियाँ",
      fact: "{place} के डाकघर में {n} ऐसी चिट्ठियाँ रखी हैं, जो पहुँचाई नहीं जा सकीं। पिछले साल {was} थीं। फेंकी एक भी नहीं जाती।",
      observations: [
        "एक पर लिखा है: “नीले फाटक वाली बहन जी को मिले।” फाटक का रंग तब से दो बार बदल चुका है।",
        "डाकिया त्योहारों पर हर चिट्ठी एक बार फिर लेकर निकलते हैं। तब लोग घर पर होते हैं, और ख़ुश भी।",
        "ज़्यादातर चिट्ठियाँ लोगों के नाम हैं। तीन एक ही आम के पेड़ के नाम।",
      ],
      outlooks: [
        "महीने के आख़िरी शनिवार को यह अलमारी हर उस इंसान के लिए खुलती है, जिसे किसी चिट्ठी का इंतज़ार है।",
        "मुख्य डाकघर ने सूची माँगी थी। सूची भेजी गई, और लौट आई: पता अधूरा है।",
        "इस साल दो चिट्ठियाँ अपने पढ़ने वालों तक पहुँचीं। एक का जवाब भी आ गया है।",
      ],
    },
  },
];
