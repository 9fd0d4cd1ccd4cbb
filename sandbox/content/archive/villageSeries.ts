/*
 * Holds the templates of five recurring village reports as plain data, with an English and a Hindi
 * text for each. The strings are ordinary ones, not template literals, so {place}, {n} and {was}
 * stay in them literally until a reader of the array replaces them. In both languages the headline
 * needs {place} and {n}, and the fact also needs {was}, the figure from a year before.
 * Observations and outlooks contain no placeholders, so they must make sense for any place and any
 * number in the range. The author, the pictures and the range are shared by both languages, while
 * section and tags are chosen separately.
 */
import { harish, ishita, jagtar, jeevan, lalsangi } from "../people";
import { economy, environment, groundReports, khetiKisani, zameenSe } from "../sections";
import type { Series } from "./series";

/**
 * Keep countRange in step with the wording, lower bound first. "crate-of-tomatoes" starts at 80
 * because an observation puts the picking alone at 70 rupees, and "days-of-work" ends at 88
 * because its headline counts out of a hundred. No range reaches down to 1, which lets the English
 * texts use plurals such as "{n} days" without a singular form. The observations and outlooks of
 * the two languages match by position, three of each, so a sentence that is added, moved or
 * removed in one list needs the same change in the other. Tags don't match that way:
 * "crossing-by-boat" has two in English and one in Hindi.
 */
export const villageSeries: readonly Series[] = [
  {
    id: "crossing-by-boat",
    author: ishita,
    pictures: ["fishing-boats", "river-delta"],
    countRange: [120, 780],
    en: {
      section: groundReports,
      tags: ["Rivers", "Transport"],
      headline: "At {place}, {n} people a day cross by boat, beside the unfinished bridge",
      fact: "On an ordinary day {n} people cross the river at {place} by boat, next to a bridge that is still being built. A count a year ago found {was}.",
      observations: [
        "The boatman takes five rupees, and nothing from anybody with an exam.",
        "Motorcycles travel standing up, held by their owners, who stand as well.",
        "Those who work on the bridge go home by boat, too.",
      ],
      outlooks: [
        "The contractor says that two pillars are missing. From the bank one counts three.",
        "The public works department has moved the opening to next March. The boatman has ordered a new motor.",
        "In the monsoon the crossing closes, and the market on the other side is forty kilometres away.",
      ],
    },
    hi: {
      section: zameenSe,
      tags: ["पानी"],
      headline: "{place}: अधूरे पुल के बग़ल से रोज़ {n} लोग नाव से पार",
      fact: "{place} में आम दिनों में {n} लोग नाव से नदी पार करते हैं, उस पुल के ठीक बग़ल से, जो अभी बन ही रहा है। पिछले साल की गिनती में {was} लोग थे।",
      observations: [
        "नाविक पाँच रुपये लेते हैं। जिसकी परीक्षा हो, उससे कुछ नहीं।",
        "मोटरसाइकिलें खड़ी-खड़ी पार जाती हैं, और उन्हें थामे उनके मालिक भी।",
        "पुल पर काम करने वाले मज़दूर भी शाम को नाव से ही घर लौटते हैं।",
      ],
      outlooks: [
        "ठेकेदार कहते हैं कि दो खंभे बाक़ी हैं। किनारे से गिनें, तो तीन।",
        "लोक निर्माण विभाग ने उद्घाटन अगले मार्च तक टाल दिया है। नाविक ने नया इंजन मँगवा लिया है।",
        "बरसात में घाट बंद हो जाता है, और उस पार का बाज़ार चालीस किलोमीटर दूर चला जाता है।",
      ],
    },
  },
  {
    id: "crate-of-tomatoes",
    author: harish,
    pictures: ["farmer-market"],
    countRange: [80, 760],
    en: {
      section: economy,
      tags: ["Farming", "Trade"],
      headline: "A crate of tomatoes for {n} rupees in {place}, and nobody is pleased",
      fact: "A crate of 25 kilos brought {n} rupees at the market in {place} this morning. On the same day last year it was {was}.",
      observations: [
        "Growers say that the picking alone costs 70 rupees a crate, before the lorry.",
        "Bids are made by raising an eyebrow. Visitors are asked to keep theirs still.",
        "The buyers from the city come at four, look at the sky, and offer less.",
      ],
      outlooks: [
        "The nearest cold store is 90 kilometres away and full of potatoes.",
        "By evening the same tomatoes cost four times as much in the next town. The road between the two is good.",
        "Those who can afford to wait have planted chillies this time.",
      ],
    },
    hi: {
      section: khetiKisani,
      tags: ["मंडी", "खेती"],
      headline: "{place} मंडी में टमाटर की क्रेट {n} रुपये, ख़ुश कोई नहीं",
      fact: "{place} की मंडी में आज सुबह 25 किलो टमाटर की क्रेट {n} रुपये में बिकी। पिछले साल इसी दिन भाव {was} रुपये था।",
      observations: [
        "किसान बताते हैं कि तुड़ाई पर ही 70 रुपये क्रेट लग जाते हैं, ट्रक का भाड़ा अलग।",
        "बोली भौंह के इशारे से लगती है। बाहर से आए लोगों से कहा जाता है कि अपनी भौंहें क़ाबू में रखें।",
        "शहर के ख़रीदार चार बजे आते हैं, आसमान देखते हैं और दाम घटा देते हैं।",
      ],
      outlooks: [
        "सबसे नज़दीकी कोल्ड स्टोरेज 90 किलोमीटर दूर है, और उसमें आलू भरा है।",
        "शाम तक वही टमाटर अगले क़स्बे में चार गुने दाम पर मिलते हैं। दोनों के बीच की सड़क अच्छी है।",
        "जो इंतज़ार कर सकते हैं, उन्होंने इस बार मिर्च लगाई है।",
      ],
    },
  },
  {
    id: "end-of-the-canal",
    author: jagtar,
    pictures: ["paddy-field", "dam"],
    countRange: [3, 64],
    en: {
      section: environment,
      tags: ["Water", "Farming"],
      headline: "{n} days of water at the end of the canal in {place}",
      fact: "Water reached the end of the canal at {place} on {n} days this season. The farmers there keep a list on the wall of the pump house. Last year’s says {was}.",
      observations: [
        "Upstream somebody has planted sugarcane. Downstream somebody has written a letter.",
        "The gate is opened at night, when it is cooler and nobody counts.",
        "A canal leaks at its joints. This one is mostly joints.",
      ],
      outlooks: [
        "The irrigation department has promised the last village a meeting. It will be held in the first one, which has a hall.",
        "Two wells have been deepened since. The third in the row went dry in the same week.",
        "The charge for the water is the same along the whole canal.",
      ],
    },
    hi: {
      section: khetiKisani,
      tags: ["पानी", "खेती"],
      headline: "{place}: नहर के आख़िरी सिरे तक {n} दिन पहुँचा पानी",
      fact: "{place} में नहर के आख़िरी सिरे तक इस मौसम में पानी {n} दिन पहुँचा। किसान पंपघर की दीवार पर हिसाब लिखते हैं। पिछले साल के खाने में {was} लिखा है।",
      observations: [
        "ऊपर किसी ने गन्ना लगाया है, नीचे किसी ने चिट्ठी लिखी है।",
        "फाटक रात में खुलता है, जब ठंडक होती है और गिनने वाला कोई नहीं होता।",
        "नहर जोड़ों से रिसती है। इस नहर में जोड़ ही जोड़ हैं।",
      ],
      outlooks: [
        "सिंचाई विभाग ने आख़िरी गाँव से बैठक का वादा किया है। बैठक पहले गाँव में होगी, क्योंकि हॉल वहीं है।",
        "तब से दो कुएँ और गहरे किए गए हैं। उसी हफ़्ते बग़ल का तीसरा कुआँ सूख गया।",
        "पानी का शुल्क पूरी नहर पर एक ही है।",
      ],
    },
  },
  {
    id: "days-of-work",
    author: jeevan,
    pictures: ["protest-march", "solar-field"],
    countRange: [12, 88],
    en: {
      section: economy,
      tags: ["Work", "Welfare"],
      headline: "{place}: {n} days of paid work out of a hundred",
      fact: "Families in {place} who asked for public work got {n} days of it this year, on average. The law speaks of a hundred. Last year it was {was}.",
      observations: [
        "The pond that they dug holds water. It is the only thing in the file that does.",
        "Wages arrive after seven weeks. The shop gives credit for six.",
        "Attendance is taken by photograph twice a day, up on the hill, because that is where the network is.",
      ],
      outlooks: [
        "Whoever was turned away is owed an allowance. Nobody in the block office has ever filled in that form.",
        "The young men have gone to the brick kilns. Their mothers are finishing the road.",
        "The next works have been approved: a second pond, beside the first.",
      ],
    },
    hi: {
      section: zameenSe,
      tags: ["मज़दूरी"],
      headline: "{place}: सौ दिन के वादे में {n} दिन का काम",
      fact: "{place} में जिन परिवारों ने सरकारी काम माँगा, उन्हें इस साल औसतन {n} दिन मिले। क़ानून सौ दिन कहता है। पिछले साल {was} मिले थे।",
      observations: [
        "जो तालाब उन्होंने खोदा, उसमें पानी टिकता है। फ़ाइल में टिकने वाली चीज़ वही एक है।",
        "मज़दूरी सात हफ़्ते में आती है। दुकानदार उधार छह हफ़्ते का देते हैं।",
        "हाज़िरी दिन में दो बार फ़ोटो से लगती है, वह भी पहाड़ी पर जाकर, क्योंकि नेटवर्क वहीं है।",
      ],
      outlooks: [
        "जिन्हें काम नहीं मिला, उनका भत्ता बनता है। ब्लॉक दफ़्तर में वह फ़ॉर्म आज तक किसी ने नहीं भरा।",
        "नौजवान ईंट-भट्ठों पर चले गए हैं। सड़क उनकी माँएँ पूरी कर रही हैं।",
        "अगला काम मंज़ूर हो गया है: पहले तालाब के बग़ल में दूसरा तालाब।",
      ],
    },
  },
  {
    id: "vultures",
    author: lalsangi,
    pictures: ["forest-path", "elephant-corridor"],
    countRange: [6, 84],
    en: {
      section: environment,
      tags: ["Wildlife"],
      headline: "{n} vultures over {place}",
      fact: "Volunteers counted {n} vultures near {place}, on the cliff behind the brick kiln. Last year they found {was}.",
      observations: [
        "They count at dawn, in silence, and compare at breakfast, loudly.",
        "The forest guard knows some of the birds by their landings.",
        "For years people took them for a bad sign. Now that dead cattle lie in the fields for a week, they are missed.",
      ],
      outlooks: [
        "One vet in the market town has stopped selling the painkiller that kills them. The other has not.",
        "The owner of the kiln will let it rest while they breed. Coal is dear in those months anyway.",
        "A viewing point with a railing has been approved. The birds were not asked.",
      ],
    },
    hi: {
      section: zameenSe,
      tags: ["जंगल"],
      headline: "{place} के आसमान में {n} गिद्ध",
      fact: "स्वयंसेवकों ने {place} के पास, ईंट-भट्ठे के पीछे वाली चट्टान पर {n} गिद्ध गिने। पिछले साल {was} मिले थे।",
      observations: [
        "गिनती भोर में होती है, चुपचाप। मिलान नाश्ते पर होता है, शोर के साथ।",
        "वनरक्षक कुछ गिद्धों को उनके उतरने के ढंग से पहचानते हैं।",
        "बरसों तक लोग इन्हें अपशकुन मानते रहे। अब मरे हुए मवेशी हफ़्ते भर खेत में पड़े रहते हैं, तो इनकी याद आती है।",
      ],
      outlooks: [
        "क़स्बे के एक पशु-चिकित्सक ने वह दर्दनिवारक बेचना बंद कर दिया है, जिससे गिद्ध मरते हैं। दूसरे ने नहीं।",
        "भट्ठे के मालिक घोंसलों के मौसम में काम रोकने को तैयार हैं। उन महीनों में कोयला वैसे भी महँगा होता है।",
        "रेलिंग वाला एक व्यू पॉइंट मंज़ूर हुआ है। गिद्धों से किसी ने नहीं पूछा।",
      ],
    },
  },
];
