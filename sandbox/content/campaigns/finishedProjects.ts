import { createProject, linkToStory } from "./campaign";

/** Projects that users can no longer contribute to, latest first. */
export const finishedProjects = [
  createProject({
    id: 463,
    name: "What the night ambulance hears",
    hindiName: "रात की एंबुलेंस क्या सुनती है",
    picture: "night-ambulance",
    videoId: "kstNight108",
    targetRupees: 400_000,
    collectedRupees: 421_300,
    isClosed: true,
    reporters: "Kamakshi Perunal, Lalsangi Remthan",
    summary: `<p>For forty nights we sat in the back of ambulance number 7, between the oxygen and a driver who hums. The nearest hospital with a surgeon is three hours away. The nearest one without is two.</p>
<p>You paid for the nights, and for the map that came out of them: every call of one winter, and how long it took until somebody could help. <b>In one valley out of four the ambulance is quicker than the telephone.</b></p>
<p>The health department has asked for the map. We said that it is on the internet. The first part is here: ${linkToStory("vaccine-box-bridge", "the bridge that the vaccines cross on foot")}.</p>`,
    hindiSummary: `<p>चालीस रातें हम एंबुलेंस नंबर 7 में पीछे बैठे, ऑक्सीजन और गुनगुनाते ड्राइवर के बीच। सर्जन वाला सबसे करीबी अस्पताल तीन घंटे दूर है। बिना सर्जन वाला, दो घंटे।</p>
<p>इन रातों का खर्च आपने उठाया, और उस नक्शे का भी, जो इनसे बना: एक पूरी सर्दी की हर कॉल, और मदद पहुंचने में लगा समय। <b>चार में से एक घाटी में एंबुलेंस फोन से तेज है।</b></p>
<p>स्वास्थ्य विभाग ने हमसे नक्शा मांगा है। हमने कहा, इंटरनेट पर है। अस्पताल के बाहर की रातें यहां पढ़ें: ${linkToStory("hindi-aspatal-ke-bahar", "अस्पताल के बाहर")}।</p>`,
    updates: [
      ["4 October 2026", "The map is online. Ambulance number 7 has printed it out and hung it over the dashboard."],
      ["11 August 2026", "Forty nights are over. We sleep."],
      ["2 July 2026", "Funded, after nineteen days. Thank you."],
    ],
    relatedStoryIds: [
      "vaccine-box-bridge",
      "one-nurse-sixty-two-beds",
      "the-hill-with-one-bar",
      "hindi-aspatal-ke-bahar",
    ],
  }),
  createProject({
    id: 447,
    name: "A census of wells",
    hindiName: "कुओं की गिनती",
    picture: "stepwell",
    targetRupees: 275_000,
    collectedRupees: 275_500,
    isClosed: true,
    reporters: "हरीश डुमरेवाल, इशिता कोलवार",
    summary: `<p>Nobody knows how many wells the district has. The water department says 4,100, the revenue department 2,600, and the schoolchildren of Hardiya Tal, who went and looked, said 611 with water in them.</p>
<p>You paid for the rope, the bus fares and 38 young people with notebooks. They measured every well in 94 villages, twice: before the rain and after it. <b>Two wells out of three are deeper than the longest rope in the village.</b></p>
<p>The whole list is public. Three villages have used it to have a tanker sent, and one to have a tanker stopped.</p>`,
    hindiSummary: `<p>जिले में कुएं कितने हैं, किसी को नहीं पता। जल विभाग कहता है 4,100, राजस्व विभाग 2,600। हरदिया ताल के स्कूली बच्चे खुद देखने गए और बोले: पानी वाले 611।</p>
<p>रस्सी, बस का किराया और नोटबुक लिए 38 नौजवान: यह सब आपके पैसे से हुआ। उन्होंने 94 गांवों का हर कुआं दो बार नापा, बारिश से पहले और बाद में। <b>तीन में से दो कुएं गांव की सबसे लंबी रस्सी से गहरे हैं।</b></p>
<p>पूरी सूची सबके लिए खुली है। तीन गांवों ने उसे दिखाकर टैंकर मंगवाया, और एक ने रुकवाया। उस टैंकर की घंटी ${linkToStory("hindi-tanker-ki-ghanti", "यहां सुनिए")}।</p>`,
    updates: [
      ["18 सितंबर 2026", "दूसरी नाप पूरी। बारिश के बाद पानी औसतन चार हाथ चढ़ा।"],
      ["30 मई 2026", "पहली नाप पूरी। दो रस्सियां टूटीं, कोई गिरा नहीं।"],
      ["12 अप्रैल 2026", "पैसा पूरा हो गया। रस्सी खरीदने जा रहे हैं।"],
    ],
    relatedStoryIds: [
      "hindi-tanker-ki-ghanti",
      "hindi-solar-pump",
      "end-of-the-canal-hardiya-tal",
      "the-cloud-is-thirsty",
    ],
  }),
  createProject({
    id: 431,
    name: "A permit to climb",
    hindiName: "चढ़ने का परमिट",
    picture: "honey-cliff",
    targetRupees: 320_000,
    collectedRupees: 320_000,
    isClosed: true,
    reporters: "Jeevan Tirkale",
    summary: `<p>The honey hunters of the Korvan gorge climb ninety metres on a ladder of their own making. That part is easy, they say. Since 2022 they have needed a permit, and the office that gives it out is on the fourth floor of a building without a lift.</p>
<p>You sent a reporter along for one season: up the cliff, up the stairs, and into the auction at which a contractor from the capital buys the right to honey that he has never seen. ${linkToStory("elephants-on-the-line", "The forest has other neighbours, too")}.</p>
<p>The permit now costs nothing. The stairs are the same.</p>`,
    hindiSummary: `<p>कोरवन की घाटी के शहद निकालने वाले अपनी बनाई सीढ़ी पर नब्बे मीटर चढ़ते हैं। वे कहते हैं, यह हिस्सा आसान है। 2022 से उन्हें परमिट भी चाहिए, और परमिट का दफ्तर चौथी मंजिल पर है, बिना लिफ्ट के।</p>
<p>आपने एक पूरे मौसम के लिए उनके साथ रिपोर्टर भेजा: चट्टान पर, सीढ़ियों पर, और उस नीलामी में, जहां राजधानी का एक ठेकेदार वह शहद खरीदता है, जिसे उसने कभी देखा नहीं। जंगल के दूसरे पड़ोसी ${linkToStory("hindi-hathi-ka-rasta", "यहां मिलेंगे")}।</p>
<p>परमिट अब मुफ्त है। सीढ़ियां वही हैं।</p>`,
    updates: [
      ["7 June 2026", "The forest department has dropped the fee. The notice hangs on the fourth floor."],
      ["21 March 2026", "Season’s end. 61 climbs, 14 stings, one permit."],
    ],
    relatedStoryIds: ["elephants-on-the-line", "eleven-kilometres-before-breakfast", "hindi-hathi-ka-rasta"],
  }),
  createProject({
    id: 418,
    name: "Forty days with the herd",
    hindiName: "भेड़ों के साथ चालीस दिन",
    picture: "herd-on-the-highway",
    targetRupees: 500_000,
    collectedRupees: 336_700,
    isClosed: true,
    reporters: "Abel Kurivath, Nooria Basheen",
    summary: `<p>Twice a year 200,000 sheep cross six districts, as they have done for longer than there have been districts. There is a six-lane highway in the way now, two solar parks, and a wedding resort that has fenced in the old well.</p>
<p>We wanted to walk all of it, there and back. <b>Two thirds of the money came together</b>, so we walked there. The way back is still to be told.</p>
<p>What remained after forty days, 11,240 rupees, has gone to the riverbed project. Whoever wanted theirs back has it. One thing that we saw on the way has become a story of its own: ${linkToStory("solar-and-sheep", "what happens when panels and sheep share a field")}.</p>`,
    hindiSummary: `<p>साल में दो बार दो लाख भेड़ें छह जिले पार करती हैं। यह तब से चल रहा है, जब जिले भी नहीं थे। अब रास्ते में छह लेन का राजमार्ग है, दो सोलर पार्क, और शादियों वाला एक रिजॉर्ट, जिसने पुराने कुएं पर बाड़ लगा दी है।</p>
<p>हम पूरा रास्ता चलना चाहते थे, आना भी, जाना भी। <b>दो तिहाई पैसा जुटा</b>, तो हम सिर्फ जाते हुए साथ चले। लौटने की कहानी अभी बाकी है।</p>
<p>चालीस दिन बाद जो 11,240 रुपये बचे, वे नदी वाले प्रोजेक्ट में लगे। जिन्होंने अपना पैसा वापस मांगा, उन्हें मिल गया।</p>`,
    updates: [
      ["15 February 2026", "We have arrived. So have 199,994 sheep. Six were born on the way, twelve stayed behind."],
      ["6 January 2026", "The project has closed at 67 %. We leave on Monday all the same, with one tent fewer."],
    ],
    relatedStoryIds: ["solar-and-sheep", "village-assembly-kadamghat", "hindi-solar-pump"],
  }),
  createProject({
    id: 402,
    name: "The school bus is a boat",
    hindiName: "स्कूल की बस एक नाव है",
    picture: "school-boat",
    targetRupees: 180_000,
    collectedRupees: 204_000,
    isClosed: true,
    reporters: "Abel Kurivath",
    summary: `<p>Five children, one boat, and a school that marks them late whatever the wind does. The island has asked for a bridge eleven times. It has been promised twelve.</p>
<p>You paid for a school year on the water: 188 crossings, a life jacket for every child, and the patience to sit through the meetings of the harbour board. There is ${linkToStory("the-school-at-the-last-stop", "another school at the end of another line")}, if you would like to compare.</p>
<p>The register has a new column since the summer. It says “tide”.</p>`,
    hindiSummary: `<p>पांच बच्चे, एक नाव, और एक स्कूल, जो हवा चाहे जैसी हो, उन्हें लेट ही लिखता है। टापू ने पुल की मांग ग्यारह बार की। वादा बारह बार मिला।</p>
<p>आपने पानी पर एक पूरे स्कूली साल का खर्च उठाया: 188 फेरे, हर बच्चे के लिए लाइफ जैकेट, और बंदरगाह बोर्ड की बैठकों में बैठे रहने का धैर्य। ${linkToStory("hindi-ek-shikshak", "एक पेड़ के नीचे चलने वाला स्कूल")} भी देखिए।</p>
<p>गर्मियों से हाजिरी के रजिस्टर में एक नया खाना है। उसमें लिखा है: “ज्वार”।</p>`,
    updates: [
      ["1 December 2025", "The last crossing of our year. The children rowed. We were told to sit still."],
      ["14 July 2025", "The life jackets have arrived. One was too big, and now belongs to the teacher."],
    ],
    relatedStoryIds: [
      "the-school-at-the-last-stop",
      "crossing-by-boat-belsari",
      "hindi-crossing-by-boat-chandwar",
      "hindi-ek-shikshak",
    ],
  }),
  createProject({
    id: 389,
    name: "Salt, by hand",
    hindiName: "हाथ का नमक",
    picture: "salt-pans",
    targetRupees: 225_000,
    collectedRupees: 225_900,
    isClosed: true,
    reporters: "नूरिया बशीन, देवकांत उझानी",
    summary: `<p>A kilo of salt costs you twenty-eight rupees. Of these, Jamuna Rathvel gets thirty paise. For eight months of the year she lives on the pan that she rakes, three hours from a tree.</p>
<p>You paid for the whole way of one sack: from her rake to the lorry, the washing plant, the packet with the mountain on it (there is no mountain), and the shelf. ${linkToStory("tea-garden-rice", "Tea keeps its accounts in a similar way")}.</p>
<p>After the report a cooperative began to print the name of the pan on its packets. Hers is called Number 14.</p>`,
    hindiSummary: `<p>एक किलो नमक आपको अट्ठाईस रुपये का पड़ता है। इनमें से जमुना राठवेल को तीस पैसे मिलते हैं। साल के आठ महीने वे उसी क्यारी पर रहती हैं, जिसे समेटती हैं। सबसे करीबी पेड़ तीन घंटे दूर है।</p>
<p>आपने एक बोरी के पूरे सफर का खर्च उठाया: उनके हाथ से ट्रक तक, धुलाई के कारखाने तक, पहाड़ की तस्वीर वाले पैकेट तक (पहाड़ वहां कोई नहीं है), और दुकान तक। ऐसा ही सफर हमने ${linkToStory("hindi-tamatar-ka-bhav", "एक टमाटर के साथ")} भी किया।</p>
<p>रिपोर्ट के बाद एक सहकारी समिति ने पैकेट पर क्यारी का नाम छापना शुरू किया है। जमुना जी की क्यारी का नाम है: नंबर 14।</p>`,
    updates: [
      ["19 अक्टूबर 2025", "नंबर 14 वाला पहला पैकेट छपकर आया। जमुना जी ने कहा, नमक तो वही है।"],
      ["3 अगस्त 2025", "बोरी दुकान तक पहुंच गई। हम भी, थोड़ी देर से।"],
    ],
    relatedStoryIds: ["hindi-tamatar-ka-bhav", "tea-garden-rice", "hindi-crate-of-tomatoes-sonkhedi"],
  }),
];
