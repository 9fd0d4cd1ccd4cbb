/*
 * Builds the back catalogue of two weekly shows by crossing a list of topics with a list of
 * stages: 24 cases times 10 stages give 240 episodes, and 24 farm topics times 8 stages give 192.
 * The place in that grid becomes the episode number, and the number decides length, age, cover and
 * subscriber flag. Nothing is random, so the same lists lead to the same episodes. The result
 * holds one show after the other, each from oldest to newest, and isn't merged by date.
 */
import { days } from "../builders/time";
import { createEpisode } from "./episode";
import { shows } from "./shows";

/**
 * The position of a case counts towards its episode numbers. One more entry at the end moves the
 * second stage by one number, the third by two, and makes the show ten weeks longer.
 */
const courtCases = [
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

/**
 * Title and subtitle for each stage of a court case. The show covers all cases at one stage before it continues with
 * the next stage.
 */
const caseStages = [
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

/**
 * The length of 24 is a multiple of 4 and of 12, so the same topics get the cover and the
 * subscriber flag at each stage. With a 25th entry they would move from topic to topic.
 */
const farmTopics = [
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

/**
 * One more stage adds 24 episodes, which makes each existing episode 24 weeks older because ages
 * count back from the last number.
 */
const topicStages = [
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
const getDuration = (episodeNumber: number) =>
  `${3 + ((episodeNumber * 7) % 11)}:${String((episodeNumber * 13) % 60).padStart(2, "0")}`;

/** Episodes of two weekly shows that have run for years. */
export const weeklyEpisodes = [
  ...caseStages.flatMap(([stage, subtitle], stageIndex) =>
    courtCases.map((topic, i) => {
      // Numbers start at 1 and have no gaps between stages: the first case of the second stage
      // gets 1 * 24 + 0 + 1 = 25. Its length is then 3 + 175 % 11 = 13 minutes and 325 % 60 = 25
      // seconds.
      const episodeNumber = stageIndex * courtCases.length + i + 1;
      // Number 240 is 1.4 days old, number 239 is 8.4 and number 1 is 1674.4. The cover falls on
      // each fifth number, and because 24 isn't divisible by 5, it lands on other cases from stage
      // to stage.
      return createEpisode(shows.courtNotes, {
        title: `${topic}: ${stage}`,
        subtitle,
        duration: getDuration(episodeNumber),
        publishedAgo: days((caseStages.length * courtCases.length - episodeNumber) * 7 + 1.4),
        cover: episodeNumber % 5 === 0 ? "courtroom" : undefined,
        isForSubscribers: episodeNumber % 12 === 0 ? true : undefined,
        summary: `<p>${subtitle}</p><p>Court Notes, week ${episodeNumber}. Nooria Basheen reads from her notebook.</p>`,
      });
    }),
  ),
  ...topicStages.flatMap(([stage, subtitle], stageIndex) =>
    farmTopics.map((topic, i) => {
      // The count starts again at 1 for this show.
      const episodeNumber = stageIndex * farmTopics.length + i + 1;
      // The 4 that is added for the duration keeps equal numbers of the two shows from having
      // equal lengths: episode 1 lasts 5:05 here and 10:13 there. The newest episode is 2.3 days
      // old, so the two shows don't publish at the same moment.
      return createEpisode(shows.fieldNews, {
        title: `${topic}: ${stage}`,
        subtitle,
        duration: getDuration(episodeNumber + 4),
        publishedAgo: days((topicStages.length * farmTopics.length - episodeNumber) * 7 + 2.3),
        cover: episodeNumber % 4 === 0 ? "farmer-market" : undefined,
        isForSubscribers: episodeNumber % 12 === 0 ? true : undefined,
        summary: `<p>${subtitle}</p><p>खेत से ख़बर, हफ़्ता ${episodeNumber}। हरीश डुमरेवाल की डायरी से।</p>`,
      });
    }),
  ),
];
