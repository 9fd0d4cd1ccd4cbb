/** What the picture store can serve: size, the point that must survive a crop, and what the picture shows. */
export type Entry = { width: number; height: number; focus: [number, number]; alt: { en: string; hi: string } };

const of =
  (width: number, height: number) =>
  (x: number, y: number, en: string, hi: string): Entry => ({ width, height, focus: [x, y], alt: { en, hi } });
const wide = of(1280, 720);
const tall = of(900, 1200);
const face = of(400, 400);
const cover = of(800, 800);

export const catalogue: Record<string, Entry> = {
  "monsoon-street": wide(
    740,
    330,
    "A woman under a red umbrella crosses a flooded street in heavy rain",
    "तेज़ बारिश में लाल छाता लिए एक महिला पानी भरी सड़क पार कर रही है",
  ),
  "river-delta": wide(
    700,
    380,
    "A river delta from above, its arms spreading through fields to the sea",
    "ऊपर से दिखता नदी का डेल्टा, जिसकी धाराएँ खेतों के बीच से समुद्र तक फैली हैं",
  ),
  "tea-garden": wide(
    800,
    400,
    "A tea picker with a basket among curving rows of tea bushes",
    "चाय की घुमावदार क्यारियों के बीच टोकरी लिए पत्तियाँ चुनती एक मज़दूर",
  ),
  "paddy-field": wide(
    640,
    400,
    "Women bend to plant rice in a flooded field at sunrise",
    "सूर्योदय के समय पानी भरे खेत में झुककर धान रोपती महिलाएँ",
  ),
  "farmer-market": wide(
    640,
    360,
    "A vegetable seller sits behind full baskets under a striped awning",
    "धारीदार छाजन के नीचे भरी टोकरियों के पीछे बैठी एक सब्ज़ी विक्रेता",
  ),
  "village-school": wide(
    560,
    400,
    "A teacher and her pupils sit in the shade of a great tree",
    "एक बड़े पेड़ की छाँव में पढ़ते बच्चे और उनकी शिक्षिका",
  ),
  "night-train": wide(
    640,
    380,
    "A train with lit windows crosses a bridge under the moon",
    "चाँदनी रात में पुल पार करती रेलगाड़ी, जिसकी खिड़कियाँ रोशन हैं",
  ),
  "railway-platform": wide(
    500,
    430,
    "A traveller waits beside a trunk on an empty railway platform",
    "खाली रेलवे प्लेटफ़ॉर्म पर संदूक के पास इंतज़ार करता एक यात्री",
  ),
  "parliament-steps": wide(
    700,
    420,
    "One small figure climbs the wide steps to a hall of tall columns",
    "ऊँचे खंभों वाले भवन की चौड़ी सीढ़ियाँ चढ़ता एक अकेला व्यक्ति",
  ),
  courtroom: wide(
    620,
    400,
    "A lawyer in a black gown stands in a shaft of light before the judge's bench",
    "न्यायाधीश की पीठ के सामने रोशनी में खड़ी काले गाउन वाली एक वकील",
  ),
  "ballot-box": wide(
    640,
    340,
    "A hand with an inked finger drops a ballot paper into a box",
    "स्याही लगी उँगली वाला एक हाथ मतपेटी में मतपत्र डाल रहा है",
  ),
  "protest-march": wide(
    640,
    340,
    "A crowd marches with blank placards and one raised red flag",
    "कोरी तख्तियाँ और एक लाल झंडा उठाए चलती भीड़",
  ),
  newsroom: wide(
    700,
    400,
    "Two journalists work late by a lamp above the lights of the city",
    "शहर की रोशनियों के ऊपर देर रात लैंप के पास काम करते दो पत्रकार",
  ),
  "printing-press": wide(
    640,
    360,
    "A ribbon of paper runs over the great rollers of a printing press",
    "छापेखाने के विशाल बेलनों पर दौड़ती काग़ज़ की पट्टी",
  ),
  "loom-weaver": wide(
    660,
    340,
    "A weaver bends over the bright threads of a handloom",
    "हथकरघे के रंगीन धागों पर झुका एक बुनकर",
  ),
  potter: of(1000, 1000)(
    500,
    520,
    "A potter shapes a tall clay pot on a turning wheel",
    "घूमते चाक पर मिट्टी का ऊँचा घड़ा गढ़ता एक कुम्हार",
  ),
  "fishing-boats": wide(
    430,
    360,
    "Painted fishing boats rest on the sand in the morning",
    "सुबह रेत पर खड़ी रंगी हुई मछुआरा नावें",
  ),
  "sea-wall": wide(
    700,
    360,
    "A great wave breaks over a sea wall in front of low houses",
    "छोटे घरों के सामने समुद्री दीवार पर टूटती एक विशाल लहर",
  ),
  "mountain-road": wide(
    700,
    400,
    "A lone bus climbs the bends of a mountain road",
    "पहाड़ी सड़क के मोड़ों पर चढ़ती एक अकेली बस",
  ),
  glacier: wide(
    520,
    430,
    "Two walkers stand before the ice wall of a glacier",
    "हिमनद की बर्फ़ीली दीवार के सामने खड़े दो पदयात्री",
  ),
  "forest-path": tall(
    450,
    800,
    "A walker on a forest path where light falls between tall trunks",
    "ऊँचे पेड़ों के बीच से आती रोशनी में जंगल की पगडंडी पर चलता एक व्यक्ति",
  ),
  "elephant-corridor": wide(
    600,
    380,
    "An elephant leads her calf across a road at dusk",
    "साँझ के समय अपने बच्चे को सड़क पार कराती एक हथिनी",
  ),
  "solar-field": wide(
    760,
    380,
    "A worker walks between long rows of solar panels",
    "सौर पैनलों की लंबी कतारों के बीच चलता एक कर्मचारी",
  ),
  "wind-turbines": wide(
    700,
    360,
    "Wind turbines turn above a shepherd and his goats",
    "एक चरवाहे और उसकी बकरियों के ऊपर घूमती पवनचक्कियाँ",
  ),
  "coal-mine": wide(
    640,
    400,
    "Small trucks wind down the black terraces of an open coal mine",
    "खुली कोयला खदान की काली सीढ़ीदार ढलानों से उतरते छोटे ट्रक",
  ),
  dam: wide(640, 380, "Water bursts from the gates of a high dam", "एक ऊँचे बाँध के द्वारों से फूटता पानी"),
  "water-queue": wide(
    640,
    420,
    "Women wait beside a long line of water pots at a single tap",
    "एक ही नल पर घड़ों की लंबी कतार के पास इंतज़ार करती महिलाएँ",
  ),
  "hospital-corridor": wide(
    640,
    400,
    "A nurse pushes a patient in a wheelchair down a bright corridor",
    "रोशन गलियारे में मरीज़ की पहियाकुर्सी ले जाती एक नर्स",
  ),
  "health-worker": wide(
    600,
    380,
    "A health worker carries a vaccine box across a footbridge",
    "टीकों का डिब्बा लिए पैदल पुल पार करती एक स्वास्थ्यकर्मी",
  ),
  "cricket-ground": wide(
    620,
    380,
    "Children play cricket on a dusty ground, their long shadows beside them",
    "धूल भरे मैदान में क्रिकेट खेलते बच्चे और उनकी लंबी परछाइयाँ",
  ),
  "kite-festival": wide(
    380,
    340,
    "Paper kites fill the sky above a girl on a rooftop",
    "छत पर खड़ी एक लड़की के ऊपर पतंगों से भरा आसमान",
  ),
  "cinema-hall": wide(
    700,
    340,
    "An audience sits in the dark before a glowing cinema screen",
    "अँधेरे सिनेमाघर में चमकते पर्दे के सामने बैठे दर्शक",
  ),
  "book-stall": wide(
    640,
    400,
    "A reader stands at a pavement stall among stacks of books",
    "फुटपाथ की दुकान पर किताबों के ढेर के बीच पढ़ता एक पाठक",
  ),
  "street-food": wide(
    600,
    380,
    "A cook tosses food over a flame at a street stall by night",
    "रात में ठेले पर आँच के ऊपर खाना पकाता एक रसोइया",
  ),
  "city-metro": wide(
    640,
    360,
    "A metro train curves between buildings on its raised track",
    "इमारतों के बीच ऊँची पटरी पर मुड़ती मेट्रो रेल",
  ),
  "housing-towers": tall(
    450,
    560,
    "Evening windows and washing lines on the face of a housing tower",
    "एक रिहायशी इमारत की शाम को रोशन खिड़कियाँ और सूखते कपड़े",
  ),
  "data-centre": wide(
    640,
    400,
    "A technician stands in an aisle between tall racks of machines",
    "मशीनों की ऊँची कतारों के बीच गलियारे में खड़ी एक तकनीशियन",
  ),
  "phone-tower": tall(
    450,
    640,
    "A villager holds up a phone below a tower on a hill",
    "पहाड़ी पर लगे टावर के नीचे फ़ोन ऊपर उठाए एक ग्रामीण",
  ),
  "old-letters": wide(
    580,
    370,
    "A bundle of old letters tied with red string, beside a pair of glasses",
    "लाल धागे से बँधी पुरानी चिट्ठियाँ और पास में रखा एक चश्मा",
  ),
  lighthouse: tall(
    450,
    440,
    "A striped lighthouse sends its beam over a dark sea",
    "अँधेरे समुद्र पर रोशनी फेंकता एक धारीदार प्रकाशस्तंभ",
  ),

  "author-tarini-velkar": face(200, 170, "Portrait of Tarini Velkar", "तारिणी वेलकर का चित्र"),
  "author-harish-dumrewal": face(200, 170, "Portrait of Harish Dumrewal", "हरीश डुमरेवाल का चित्र"),
  "author-nooria-basheen": face(200, 170, "Portrait of Nooria Basheen", "नूरिया बशीन का चित्र"),
  "author-jeevan-tirkale": face(200, 170, "Portrait of Jeevan Tirkale", "जीवन तिरकले का चित्र"),
  "author-lalsangi-remthan": face(200, 170, "Portrait of Lalsangi Remthan", "लालसांगी रेमथान का चित्र"),
  "author-gurveer-mandhal": face(200, 170, "Portrait of Gurveer Mandhal", "गुरवीर मंधाल का चित्र"),
  "author-kamakshi-perunal": face(200, 170, "Portrait of Kamakshi Perunal", "कामाक्षी पेरुनल का चित्र"),
  "author-abel-kurivath": face(200, 170, "Portrait of Abel Kurivath", "एबल कुरिवत का चित्र"),

  "podcast-river": cover(
    400,
    400,
    "A river winds through fields like the wave of a voice",
    "खेतों के बीच आवाज़ की तरंग जैसी बहती नदी",
  ),
  "podcast-lamp": cover(400, 430, "The flame of an oil lamp sends out rings of light", "रोशनी के घेरे फैलाती दीये की लौ"),
  "podcast-finger": cover(400, 380, "A great fingerprint in blue voting ink", "मतदान की नीली स्याही में उँगली की बड़ी छाप"),
  "podcast-faces": cover(400, 400, "Two people in profile talk, face to face", "आमने-सामने बात करते दो लोगों के चेहरे"),
  "podcast-thread": cover(
    400,
    400,
    "A tangle of red thread runs out into one straight line",
    "उलझे लाल धागे से निकलती एक सीधी रेखा",
  ),
  "podcast-moon": cover(400, 400, "The moon shines as the dial of a bedside radio", "रेडियो के डायल की तरह चमकता चाँद"),
  "podcast-scales": cover(400, 400, "Scales, sketched on the page of a notebook", "नोटबुक के पन्ने पर बना तराज़ू"),
  "podcast-reel": cover(400, 330, "A film reel rises like the sun", "सूरज की तरह उगती फ़िल्म की रील"),
  "podcast-ledger": cover(
    400,
    440,
    "A red cloth ledger stands open in the rain like a roof",
    "बारिश में छत की तरह खड़ा लाल कपड़े का बहीखाता",
  ),
  "podcast-field": cover(400, 300, "A microphone as a scarecrow in a field", "खेत में बिजूके की तरह खड़ा माइक"),
  "podcast-bench": cover(
    400,
    400,
    "Children on a school bench raise their hands under a chalk question mark",
    "चॉक के सवालिया निशान के नीचे हाथ उठाते बच्चे",
  ),
  "podcast-platform": cover(
    400,
    380,
    "A yellow station board and a lamp where the platform ends",
    "जहाँ प्लेटफ़ॉर्म ख़त्म होता है, वहाँ एक पीला बोर्ड और एक बत्ती",
  ),

  fallback: wide(
    640,
    360,
    "A folded newspaper lies on a doorstep in the morning light",
    "सुबह की रोशनी में दहलीज़ पर रखा एक मुड़ा हुआ अख़बार",
  ),
};
