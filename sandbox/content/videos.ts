import { getPicture, type PictureName } from "./builders/pictures";

/** An image and its caption. */
type Scene = readonly [PictureName, string];

export interface Video {
  title: string;
  scenes: readonly { key: string; caption: string }[];
}

const createVideo = (title: string, ...scenes: readonly Scene[]): Video => ({
  title,
  scenes: scenes.map(([name, caption]) => ({ key: getPicture(name).key, caption })),
});

/** Videos by their id on the video platform. */
export const videos = {
  kstSand0001: createVideo(
    "Who owns the riverbed? Three nights on a roof",
    ["sand-trucks", "Eleven at night. The first lorry switches off its lights, which is how we notice it."],
    ["river-delta", "This is where the sand would have gone."],
    ["housing-towers", "And this is where it goes."],
    ["old-letters", "We asked for the licence. This is the answer. All of it."],
  ),
  kstNight108: createVideo(
    "Number 7, after midnight",
    ["night-ambulance", "2.14. The telephone rings. The driver stops humming."],
    ["mountain-road", "Three hours to the surgeon. He knows 61 bends by name."],
    ["hospital-corridor", "5.20. Both are well. It is a girl, and she has the driver’s full attention."],
  ),
  kstNotice01: createVideo(
    "Three courts, one week",
    ["reporter-and-files", "Monday, Dharmal. Nobody from the other side has come."],
    ["railway-platform", "Tuesday: eleven hours to the next court."],
    ["courtroom", "Wednesday. The judge asks to see the wall. Everybody looks at the contractor."],
    ["dam", "The wall, as far as we know."],
  ),
  kstFlood011: createVideo(
    "Why this street floods after eleven minutes",
    ["monsoon-street", "4.02 in the afternoon. The rain starts. Usha Chitrakoti sets her watch by it."],
    ["water-queue", "Eleven minutes later there is water everywhere, apart from in the pipes."],
    ["housing-towers", "The drain was built for a town of 80,000. There are eleven lakh people now."],
    ["parliament-steps", "The engineer who signed for the drain that goes uphill has since been promoted. Uphill."],
    ["dam", "And this is where the water would like to go."],
  ),
  kstAskUs001: createVideo(
    "Ask us live: your right to protest",
    ["protest-march", "We are live. Nooria Basheen takes your questions for an hour."],
    ["courtroom", "Can they make you unlock your phone? Not without asking a judge first."],
    ["newsroom", "Gurveer Mandhal holds the clock. He has dropped it twice."],
  ),
  "community-help": createVideo(
    "How to join the community",
    ["podcast-faces", "Press the button, and choose a name that your editor could say aloud."],
    ["podcast-lamp", "Say good evening. Somebody always answers."],
  ),
  kstBaandh01: createVideo(
    "बाँध के नीचे सत्ताईस मिनट",
    ["dam", "गेट खुला। घड़ी चालू।"],
    ["river-delta", "नौवाँ मिनट: पानी मोड़ पर है, और हम अब भी आगे।"],
    ["village-school", "सत्रहवाँ मिनट: स्कूल की छुट्टी आज जल्दी हुई है।"],
    ["water-queue", "सत्ताईसवाँ मिनट: नदी जीत गई।"],
  ),
  kstBridge01: createVideo(
    "Number 88, in a wind",
    ["health-worker", "She crosses it twice a day. We cross it once, and sit down."],
    ["forest-path", "Forty-one planks. We counted them from the ones that were left."],
    ["mountain-road", "The contractor’s photograph was taken from here. It shows a different bridge."],
  ),
  kstOpening1: createVideo(
    "A bridge for the people",
    ["parliament-steps", "The honourable minister arrives."],
    ["protest-march", "The people are pleased."],
    ["health-worker", "The bridge."],
  ),
  kstMorning1: createVideo(
    "The morning after",
    ["mountain-road", "Seven o’clock. The ribbon has been taken home by somebody with a use for it."],
    ["forest-path", "This is the road that the minister used."],
    ["village-school", "And these are the children, using the rope."],
  ),
  kstTalab001: createVideo(
    "बाल्टी टेस्ट",
    ["paddy-field", "नंबर 7। बाल्टी भर गई।"],
    ["solar-field", "नंबर 42। बाल्टी खनकी।"],
    ["cricket-ground", "नंबर 300। बाल्टी को मिड-विकेट पर खड़ा कर लिया गया।"],
  ),
  kstUdghatan: createVideo(
    "जल महोत्सव",
    ["parliament-steps", "मुख्य अतिथि पधारे।"],
    ["dam", "और तालाब भर गया।"],
    ["kite-festival", "जनता में हर्ष की लहर।"],
  ),
  kstSubah01: createVideo(
    "अगली सुबह",
    ["water-queue", "सुबह छह बजे। टैंकर जा चुका है, पानी भी।"],
    ["farmer-market", "फूल माला वाले ने फूल वापस ले लिए।"],
  ),
  kstHamse001: createVideo(
    "हमसे पूछिए, लाइव",
    ["podcast-faces", "हम लाइव हैं। पहला सवाल सीहोर से आया है, और लंबा है।"],
    ["courtroom", "छोटा जवाब: हाँ। लंबा जवाब: तारीख़ पर तारीख़।"],
    ["newsroom", "नूरिया के पास पानी का गिलास है। सवाल उससे ज़्यादा हैं।"],
  ),
  kstPayslip1: createVideo(
    "Ask us live: your payslip",
    ["newsroom", "We are live. Jeevan has put on a tie, and a second tie for the provident fund."],
    ["old-letters", "The first payslip comes from Ranchi. It has been ironed."],
  ),
  kstFever001: createVideo(
    "Ask us live: the fever hour",
    ["hospital-corridor", "Kamakshi Perunal is behind the counter. Please tell her the name, not the colour."],
    ["health-worker", "Question nineteen: no, not with milk."],
  ),
  kstBoats001: createVideo("Ask us live: name a boat", ["fishing-boats", "It answers to whistling."]),
  kstTide0001: createVideo("A tide", ["sea-wall", ""], ["lighthouse", ""], ["fishing-boats", ""]),
};
