import { days } from "../desk/time";
import { episode } from "./episode";
import { shows } from "./shows";

const cases = [
  "The well behind the temple",
  "The neighbour’s mango tree",
  "A goat, held as evidence",
  "The bus that didn’t stop",
  "A wall, eleven inches too far",
  "The missing hour on the night shift",
  "The wedding band’s deposit",
  "Two brothers and a shop sign",
  "The pension of a man who was declared dead",
  "The school fee for a school that closed",
  "A lift that served only the upper floors",
  "The river’s old bed",
  "The loudspeaker on the corner",
  "A recipe, and whose it is",
  "The tenant who planted a garden",
  "Seven sacks of onions",
  "The scooter in the photograph",
  "A name, spelt three ways",
  "The footpath that became a parking space",
  "The parrot that repeated a conversation",
  "A receipt on the back of an envelope",
  "The cricket ball in the greenhouse",
  "The last seat in the medical college",
  "The street light that shines into a bedroom",
];

/** Each case returns in every round, at the next stage. */
const stages = [
  ["the complaint", "Somebody has had enough, and says so on stamped paper."],
  ["notice is served", "It was pasted to the door. The door has since been repainted."],
  ["nobody turns up", "The judge waits, the clerk waits, a pigeon takes the witness stand."],
  ["a witness remembers", "Not everything, but more than either side would have liked."],
  ["the map arrives", "It is upside down, which settles one question and opens two."],
  ["adjourned", "The other lawyer has a cold. He has had it since March."],
  ["the judge goes to look", "Shoes off, trousers rolled up, and suddenly everybody agrees on the facts."],
  ["both sides talk", "For eleven minutes, to each other, by mistake."],
  ["the order is reserved", "She has made up her mind. Now she has to write it down."],
  ["the judgment", "Two lines that matter, on page forty."],
] as const;

const matters = [
  "कुएँ की बारी",
  "प्याज़ का भाव",
  "नहर का आख़िरी खेत",
  "सरसों की पीली चिट्ठी",
  "मंडी का काँटा",
  "ट्रैक्टर की क़िस्त",
  "नीलगाय और बाड़",
  "बीज की थैली",
  "दूध की गाड़ी",
  "मेड़ का झगड़ा",
  "आलू का कोल्ड स्टोर",
  "बिजली का आधी रात वाला नंबर",
  "गन्ने की पर्ची",
  "टमाटर की बारात",
  "खाद की कतार",
  "मधुमक्खियों के बक्से",
  "बटाई का हिसाब",
  "चारे का दाम",
  "पंप की चोरी",
  "धान का बौना पौधा",
  "फ़सल बीमा का फ़ॉर्म",
  "तालाब की मछली",
  "लहसुन का पहरा",
  "खेत की पगडंडी",
] as const;

const weeks = [
  ["पहली ख़बर", "गाँव में बात पहुँची, तहसील में अभी नहीं।"],
  ["बैठक बुलाई गई", "सब आए, कुर्सियाँ नहीं आईं।"],
  ["दाम चढ़ा", "चढ़ा तो सही, पर बेचने वाले का नहीं।"],
  ["अफ़सर का दौरा", "गाड़ी खेत तक आई, अफ़सर गाड़ी तक रहे।"],
  ["बारिश के बाद", "जो बच गया, उसकी गिनती।"],
  ["काग़ज़ मिल गया", "बक्से में था, दादी के चश्मे के नीचे।"],
  ["आधा फ़ैसला", "पंचों ने आधी बात मान ली, आधी अगली पूर्णिमा को।"],
  ["हिसाब बराबर", "किसने क्या पाया, और चाय का पैसा किसने दिया।"],
] as const;

/** Returns a duration between 3 and 14 minutes. */
const getDuration = (number: number) => `${3 + ((number * 7) % 11)}:${String((number * 13) % 60).padStart(2, "0")}`;

/** Episodes of two weekly shows that have run for years. */
export const weekly = [
  ...stages.flatMap(([stage, subtitle], round) =>
    cases.map((matter, i) => {
      const number = round * cases.length + i + 1;
      return episode(shows.courtNotes, {
        title: `${matter}: ${stage}`,
        subtitle,
        length: getDuration(number),
        published: days((stages.length * cases.length - number) * 7 + 1.4),
        cover: number % 5 === 0 ? "courtroom" : undefined,
        forSubscribers: number % 12 === 0 ? true : undefined,
        summary: `<p>${subtitle}</p><p>Court Notes, week ${number}. Nooria Basheen reads from her notebook.</p>`,
      });
    }),
  ),
  ...weeks.flatMap(([week, subtitle], round) =>
    matters.map((matter, i) => {
      const number = round * matters.length + i + 1;
      return episode(shows.fieldNews, {
        title: `${matter}: ${week}`,
        subtitle,
        length: getDuration(number + 4),
        published: days((weeks.length * matters.length - number) * 7 + 2.3),
        cover: number % 4 === 0 ? "farmer-market" : undefined,
        forSubscribers: number % 12 === 0 ? true : undefined,
        summary: `<p>${subtitle}</p><p>खेत से ख़बर, हफ़्ता ${number}। हरीश डुमरेवाल की डायरी से।</p>`,
      });
    }),
  ),
];
