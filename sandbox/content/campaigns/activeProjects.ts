/*
 * Describes two fundraising projects and passes each to `createProject`, with its plans, amounts,
 * texts, updates and related stories. The summaries are HTML in both languages, and `linkToStory`
 * is called while these strings are built, with a story id and the words to link, so its result
 * becomes part of the paragraph. Each story linked this way is also listed in `relatedStoryIds`,
 * which mixes English ids with Hindi ones that start with "hindi-". Reporters and updates exist in
 * one language per project: English for 501, Hindi for 502. Updates run from newest to oldest, and
 * their dates are fixed text that doesn't move with `sandboxStartTime`.
 */
import { campaignPlans } from "../plans";
import { createProject, linkToStory } from "./campaign";

/**
 * The names depend on position alone: the first group of plans belongs to project 501 and the
 * second to 502, so `campaignPlans` needs at least two groups in this order. `campaigns.ts` splits
 * the same list in the same way, which means that project 501 shares its plans with campaign 3100,
 * and project 502 with campaign 3200. A group that is moved or inserted at the front changes all
 * four. The amounts don't come from the plans but are set by hand below: 501 has 412,500 of
 * 600,000 rupees, or 68.75 per cent, and 502 has 99.84 per cent, which rounds to 100 although 400
 * rupees are still open.
 */
const [riverbed, road] = campaignPlans;

/** Projects that users can contribute to. The app contains the ids of their plans, in `data/config/outlet.ts`. */
export const activeProjects = [
  createProject({
    id: 501,
    name: "Who owns the riverbed?",
    hindiName: "नदी की जमीन किसकी है?",
    picture: "sand-trucks",
    videoId: "kstSand0001",
    targetRupees: 600_000,
    collectedRupees: 412_500,
    plans: riverbed,
    reporters: "Tarini Velkar, Harish Dumrewal",
    summary: `<p>Every night between eleven and four, lorries drive down into the bed of the Arnali and come up full. By day there is no mine here: not on the map, not in the register of licences, and not in the answer of the district office, which was one line long.</p>
<p>We counted for three nights from the roof of a flour mill. <b>212 lorries.</b> The toll booth eleven kilometres on counted forty.</p>
<p>We want to follow the sand: from the bank to the yard, from the yard to the mixer, from the invoice to the name on it. A river that loses its bed also ${linkToStory("delta-soil", "stops bringing soil to the fields below")}, so the story ends where the land does.</p>
<p>Your money pays for</p>
<ul><li>two reporters and a photographer on the river, for seven weeks</li><li>satellite pictures of four bends, from 2014 to this winter</li><li>a lawyer who reads every line before you do</li></ul>
<p>Everybody will be able to read it. Whoever paid for it is named below.</p>`,
    hindiSummary: `<p>हर रात ग्यारह से चार के बीच ट्रक अरनाली नदी के पेट में उतरते हैं और भरकर लौटते हैं। दिन में यहां कोई खदान नहीं है: न नक्शे पर, न लाइसेंस के रजिस्टर में, न जिला दफ्तर के जवाब में, जो कुल एक लाइन का था।</p>
<p>हमने आटा चक्की की छत पर बैठकर तीन रातें गिनती की। <b>212 ट्रक।</b> ग्यारह किलोमीटर आगे के टोल नाके ने चालीस गिने।</p>
<p>हम रेत के पीछे जाना चाहते हैं: घाट से गोदाम तक, गोदाम से मिक्सर तक, और बिल से उस नाम तक, जो उस पर लिखा है। नदी का पेट खाली होता है, तो ${linkToStory("hindi-baandh-ke-neeche", "नीचे के गांव भी उसका हिसाब चुकाते हैं")}।</p>
<p>आपका पैसा यहां लगेगा:</p>
<ul><li>सात हफ्ते नदी पर रहने वाले दो रिपोर्टर और एक फोटोग्राफर</li><li>2014 से इस सर्दी तक, चार मोड़ों की सैटेलाइट तस्वीरें</li><li>एक वकील, जो हर लाइन आपसे पहले पढ़ेंगी</li></ul>
<p>रिपोर्ट सब पढ़ सकेंगे। जिन्होंने खर्च उठाया, उनके नाम उसके नीचे होंगे।</p>`,
    updates: [
      ["28 December 2026", "The pictures of the second bend are here. In 2019 it was an island. It had a temple."],
      ["16 December 2026", "A driver has agreed to talk, on condition that we spell the name of his lorry correctly."],
      ["2 December 2026", "The district office has answered our second letter. The answer is two lines long."],
      ["20 November 2026", "First week on the river. The flour mill has given us a key to the roof."],
    ],
    relatedStoryIds: [
      "delta-soil",
      "dam-gates-at-night",
      "sea-wall-next-village",
      "hindi-baandh-ke-neeche",
      "hindi-tanker-ki-ghanti",
    ],
  }),
  createProject({
    id: 502,
    name: "The road that was built three times",
    hindiName: "तीन बार बनी सड़क",
    picture: "road-that-ends",
    targetRupees: 250_000,
    // A contribution of any amount reaches the target.
    collectedRupees: 249_600,
    plans: road,
    reporters: "इशिता कोलवार, जगतार इस्मेरान",
    summary: `<p>On paper the road from Pipraser to the highway is a splendid one. It was built in 2015, again in 2019, and once more last spring. Three ribbons were cut. We have the photographs, and in two of them it is the same ribbon.</p>
<p>On the ground it ends in Ramdhari Sotewal’s wheat, 1.4 kilometres short. He has put up a chair there, for people who want to sit down before they turn back.</p>
<p>The bills are public if you ask for them in the right order. We asked. <b>Nineteen files, 2,300 pages</b>, and an engineer’s signature on a day on which he was, according to another file, on leave. We have looked at what the state builds before, ${linkToStory("three-hundred-and-twelve-footbridges", "one footbridge at a time")}.</p>
<p>What is missing now is somebody who measures: a surveyor for nine days, and the laboratory that can tell how often a road has really been laid.</p>`,
    hindiSummary: `<p>कागज पर पिपरासेर से राजमार्ग तक की सड़क शानदार है। 2015 में बनी, 2019 में फिर बनी, और पिछले वसंत में एक बार और। तीन फीते कटे। तस्वीरें हमारे पास हैं, और उनमें से दो में फीता एक ही है।</p>
<p>जमीन पर यह सड़क रामधारी सोतेवाल के गेहूं में खत्म होती है, राजमार्ग से 1.4 किलोमीटर पहले। उन्होंने वहां एक कुर्सी रख दी है, ताकि लौटने से पहले लोग थोड़ा बैठ लें।</p>
<p>बिल कोई भी देख सकता है, बस सही क्रम में मांगने पड़ते हैं। हमने मांगे। <b>उन्नीस फाइलें, 2,300 पन्ने</b>, और इंजीनियर के दस्तखत उस दिन के, जिस दिन दूसरी फाइल के मुताबिक वे छुट्टी पर थे। ${linkToStory("hindi-chaar-bahane", "दफ्तर के बहाने")} हम पहले भी गिन चुके हैं।</p>
<p>अब नापने वाला चाहिए: नौ दिन के लिए एक सर्वेयर, और वह लैब, जो बता सके कि सड़क असल में कितनी बार बिछी।</p>`,
    updates: [
      ["22 दिसंबर 2026", "लैब ने हां कह दी है। उन्हें सड़क के छह टुकड़े चाहिए, हर एक चाय के प्याले जितना।"],
      ["9 दिसंबर 2026", "उन्नीसवीं फाइल मिल गई। वह अठारहवीं के अंदर रखी थी।"],
      ["25 नवंबर 2026", "रामधारी जी ने दूसरी कुर्सी भी रख दी है। यह हमारे लिए है।"],
    ],
    relatedStoryIds: [
      "hindi-cost-of-the-road-pipraser",
      "three-hundred-and-twelve-footbridges",
      "hindi-chaar-bahane",
      "what-to-carry-to-a-government-office",
    ],
  }),
];
