/*
 * Builds sample podcast episodes in English from short drafts, once, when the module loads. Each
 * draft goes through `createEpisode` with its show, which derives the id, alias, dates and
 * duration in seconds. Episodes that other modules need by name sit in a keyed object, and their
 * values are spread into the full list, so both exports hold the same objects with the same ids.
 * `podcasts/index.ts` merges the keyed object with the Hindi one and sorts the combined list by
 * date. A key used in both languages would therefore lose its English episode, because the Hindi
 * object is spread last.
 */
import { days, hours } from "../builders/time";
import { siteUrl } from "../site";
import { createEpisode } from "./episode";
import { shows } from "./shows";

/**
 * The show passed to `createEpisode` supplies `showId`, `showTitle`, `lang` and `showCover`. The
 * episode id is the first 24 hex digits of a SHA-1 over the show's id and the title, so retitling
 * an episode or moving it to another show changes its id, while editing its summary, date or
 * duration doesn't. Two drafts with the same title in one show would get the same id; the same
 * title in two shows is fine. Code that needs a particular episode should read
 * `embeddedEpisodes.<key>.id` instead of copying the id, as the transcripts do.
 */
const { downstream, inkedFinger, faceToFace, looseThread, sundayReel } = shows;

/** Episodes that stories embed. */
export const embeddedEpisodes = {
  riverWithoutSilt: createEpisode(downstream, {
    title: "The river that stopped bringing soil",
    subtitle: "Tarini Velkar takes a boat, a bamboo pole and a recorder to the mouth of the Mahanadi.",
    duration: "33:20",
    publishedAgo: hours(8),
    cover: "river-delta",
    summary: `
      <p>You can hear land being lost, if you sit still. It is a small sound, like somebody putting down a wet towel.
      In this episode we sit still with Basanti Hatuar, who has moved house four times and the stove five.</p>
      <p><strong>Timecodes:</strong></p>
      <p>0:00 The boat, and who is allowed to steer it</p>
      <p>3:15 A bank gives way</p>
      <p>11:40 Tea with milk, tea without</p>
      <p>24:05 “Discuss”</p>
      <p>31:30 Eleven paces of new land</p>
      <p>Read <a href="${siteUrl}/2026/podcasts/downstream-river-without-soil">the story with pictures</a>, or write to
      us at <a href="mailto:downstream@kestoria.example.com">downstream@kestoria.example.com</a>.</p>
      <p>Recorded in Kendrapara. The frogs are real.</p>`,
  }),
  boothAtTheTop: createEpisode(inkedFinger, {
    title: "A booth for one voter",
    subtitle: "Five officials walk for two days so that one man can press a button.",
    duration: "27:45",
    publishedAgo: days(2.2),
    cover: "mountain-road",
    summary: `
      <p>The law says that no voter should have to go further than two kilometres. Tashi Norbukha lives thirty-nine from
      anyone, so the booth comes to him.</p><p><br></p>
      <p>Time codes:</p>
      <p><strong>00:00 - 04:10</strong> Packing a ballot unit into rice sacks</p>
      <p><strong>04:10 - 13:30</strong> Soup, and what you may not talk about</p>
      <p><strong>13:30 - 21:05</strong> The screen that keeps the vote secret from the yaks</p>
      <p><strong>21:05 - 27:45</strong> A voter thinks it over</p>
      <p>With thanks to the presiding officer’s knee.</p>`,
  }),
  judgeWhoWrote: createEpisode(faceToFace, {
    title: "The judge who wrote by hand",
    subtitle: "Hemlata Vairagade heard 21,000 cases and remembers the ones in which she was wrong.",
    duration: "29:10",
    publishedAgo: days(5.5),
    isForSubscribers: true,
    summary: `
      <p>Hemlata Vairagade retired from a district court with a callus on her middle finger and a trunk full of
      notebooks. Nooria Basheen asks her one question, and waits.</p>
      <p>00:00 to 06:20 What a hand remembers</p>
      <p>06:20 to 15:00 Bail, and boredom</p>
      <p>15:00 to 23:45 How to tell when a policeman is reciting</p>
      <p>23:45 to 29:10 The one apology she ever sent</p>`,
  }),
  missingRegister: createEpisode(looseThread, {
    title: "The missing register",
    subtitle: "A school in Bihar has 412 pupils on paper. On the day we came, there was a goat.",
    duration: "22:30",
    publishedAgo: days(19),
    summary: `
      <p>It began with a cook. Every morning she was sent rice for 412 lunches, and every morning she cooked for
      nobody.</p>
      <ul><li>0:00 The cook</li><li>5:40 An award for attendance</li><li>14:20 What the goat was doing there</li></ul>
      <p>Part one of six.</p>`,
  }),
};

/**
 * The order here is only for reading, since `allEpisodes` sorts by `publishDate`. Ages decide the
 * place: "Four hundred signatures, one pen" at 5.6 days comes just after the embedded judge
 * episode at 5.5. Durations are minutes and seconds, so "18:40" becomes 18 * 60 + 40 = 1120, and
 * "0:48" becomes 48. Where a summary gives timecodes as ranges, the last one ends at the duration,
 * so change both together. Not every time is a timecode: "10:30 in the evening" is a clock time,
 * and `from=11:20` is part of a link. An omitted `cover` becomes an empty string, with the show's
 * picture still in `showCover`.
 */
export const englishEpisodes = [
  ...Object.values(embeddedEpisodes),

  createEpisode(downstream, {
    title: "The last man who could read the gauge",
    subtitle: "For thirty-four years, Sudama Pradhan weighed the river in a brass bottle.",
    duration: "24:05",
    publishedAgo: days(8),
    summary: `
      <p>The river&nbsp;has a weight, and one man knew it by heart. When the office sent a machine, he took it out in his
      boat and introduced it.</p>
      <h3>What you will hear</h3>
      <p>0:00&nbsp;-&nbsp;7:30 A brass bottle on a string</p>
      <p>7:30&nbsp;-&nbsp;16:00 The machine drowns</p>
      <h3>After the break</h3>
      <p>16:00&nbsp;-&nbsp;24:05 Who reads it now</p>`,
  }),
  createEpisode(downstream, {
    title: "A very good note",
    subtitle: "In 1987 an engineer wrote down exactly what would happen. It was filed.",
    duration: "18:40",
    publishedAgo: days(15),
    summary: `
      <p>Nine pages, typed, with a drawing. The engineer’s daughter found the carbon copy under the good plates. We
      read it aloud to the people it was about.</p>`,
  }),
  createEpisode(downstream, {
    title: "Sand has no owner at night",
    subtitle: "A tractor, no lights, and a policeman who counts only on weekdays.",
    duration: "26:15",
    publishedAgo: days(22),
    isForSubscribers: true,
    cover: "paddy-field",
    summary: `
      <p>We meet at 10:30 in the evening, because that is when the river changes hands.</p>
      <p>0:00 The sound of forty shovels</p><p>9:10 A receipt for nothing</p><p>19:45 Morning</p>`,
  }),
  createEpisode(downstream, {
    title: "The ferry that goes sideways",
    subtitle: "It used to cross the river. Now it crosses what is left, and then waits for you to push.",
    duration: "12:55",
    publishedAgo: days(29),
    summary:
      "A short one. 0:00 Everybody off. 6:10 Everybody on. The ferryman sings at the end, for an extra ten rupees.",
  }),
  createEpisode(downstream, {
    title: "Below the dam, above the law",
    subtitle: "Who decides when the gates open, and who is told.",
    duration: "30:00",
    publishedAgo: days(36),
    cover: "dam",
    summary: `
      <p><b>0:00 A siren that nobody repaired</b></p><p><b>8:20 The man with the key</b></p>
      <p><b>17:00 Forty minutes’ warning, in theory</b></p><p><b>25:30 In practice</b></p>`,
  }),
  createEpisode(downstream, {
    title: "What the fish remember",
    subtitle: "The hilsa still comes up to the wall, turns round, and tells nobody.",
    duration: "21:10",
    publishedAgo: days(43),
    summary: "",
  }),
  createEpisode(downstream, {
    title: "At the spring",
    subtitle: "Where the river begins there is a temple, a tea stall and a disagreement about where the river begins.",
    duration: "15:25",
    publishedAgo: days(50),
    cover: "glacier",
    summary: `<p>Three springs, three priests. We drank from all of them and will report if anything happens.</p>`,
  }),

  createEpisode(inkedFinger, {
    title: "The symbol nobody wanted",
    subtitle: "Every candidate gets a picture for those who can’t read. This one got a cauliflower.",
    duration: "16:50",
    publishedAgo: days(9),
    cover: "ballot-box",
    summary: `
      <p>0:00 The list of free symbols</p><p>4:45 In praise of the ceiling fan</p>
      <p>11:20 A campaign with real cauliflowers</p>
      <p>The whole list is <a href="${siteUrl}/2026/11/02/free-symbols?from=11:20">on our website</a>.</p>`,
  }),
  createEpisode(inkedFinger, {
    title: "Counting day, from under the table",
    subtitle: "The agents of both parties sit on the same bench and share one sandwich.",
    duration: "28:00",
    publishedAgo: days(16),
    cover: "parliament-steps",
    summary: `
      <p>You need a pass, a pencil and a strong bladder. Gurveer Mandhal had two of them.</p>
      <p>00:00 – 06:00 The doors are locked</p><p>06:00 – 17:30 Round eleven</p><p>17:30 – 28:00 The recount</p>`,
  }),
  createEpisode(inkedFinger, {
    title: "How the ink is made",
    subtitle: "One factory, one recipe, and a finger that stays purple until the government changes.",
    duration: "0:48",
    publishedAgo: days(17),
    summary: "<p>All of it in forty-eight seconds, because the factory allowed us in for forty-eight seconds.</p>",
  }),
  createEpisode(inkedFinger, {
    title: "The village that votes for the loser",
    subtitle: "Eleven elections, eleven times wrong. Candidates have begun to stay away.",
    duration: "19:35",
    publishedAgo: days(30),
    summary: "<p>They say it is bad luck. We counted, and it is worse than that.</p>",
  }),
  createEpisode(inkedFinger, {
    title: "Next week: the bridge that was opened five times",
    subtitle: "A first listen comes on Sunday.",
    duration: "1:00",
    publishedAgo: hours(20),
    hasNoAudio: true,
    summary: "<p>We are still cutting it. The fifth ribbon took longer than we thought.</p>",
  }),

  createEpisode(faceToFace, {
    title: "The woman who tunes trains",
    subtitle: "Put your hand on the rail, says Ranjana Lokhte, and tell me what is coming.",
    duration: "25:30",
    publishedAgo: days(12),
    cover: "night-train",
    summary: `
      <p>She has listened to wheels for nineteen years and can tell a cracked one from the platform.</p>
      <p>0:00 A hammer, and what it says</p><p>8:55 The night of the wrong note</p><p>18:10 Her own front door squeaks</p>`,
  }),
  createEpisode(faceToFace, {
    title: "A potter on throwing things away",
    subtitle: "Out of ten pots he keeps three. The other seven, he says, are why.",
    duration: "17:20",
    publishedAgo: days(26),
    cover: "potter",
    summary: "<p>We asked what failure sounds like. He dropped one.</p>",
  }),
  createEpisode(faceToFace, {
    title: "The nurse of the last bed",
    subtitle: "Thirty years of nights, and the only question that everybody asks.",
    duration: "30:45",
    publishedAgo: days(40),
    isForSubscribers: true,
    cover: "health-worker",
    summary: `
      <p>00:00 to 10:15 The hour when nobody visits</p><p>10:15 to 21:00 What they ask for</p>
      <p>21:00 to 30:45 What she would ask for</p>`,
  }),
  createEpisode(faceToFace, {
    title: "He walked home from every city",
    subtitle: "Eleven cities, eleven ways back, one pair of shoes.",
    duration: "23:15",
    publishedAgo: days(54),
    cover: "railway-platform",
    summary: "<p>Bring water. He did not, at first, and has advice.</p>",
  }),

  createEpisode(looseThread, {
    title: "The rice that went for a drive",
    subtitle: "Part 2: we follow a lorry that should have had no reason to turn left.",
    duration: "24:40",
    publishedAgo: days(12.5),
    summary: `
      <p>Rice for 412 lunches left the store on a Tuesday. By Thursday it was a wedding.</p>
      <p>0:00 The left turn</p><p>7:05 A very large pot</p><p>16:30 The bride’s uncle explains</p>`,
  }),
  createEpisode(looseThread, {
    title: "Four hundred signatures, one pen",
    subtitle: "Part 3: a graphologist, a magnifying glass, and a headmaster with a cramp.",
    duration: "20:10",
    publishedAgo: days(5.6),
    isForSubscribers: true,
    summary: "<p>The letter g gives him away. It usually does.</p>",
  }),
  createEpisode(looseThread, {
    title: "The goat’s owner",
    subtitle: "Part 4 comes on Friday. Until then: ninety seconds with the only pupil who was present.",
    duration: "1:30",
    publishedAgo: days(1.1),
    cover: "village-school",
    summary: "<p>She did not wish to comment. 0:40 is where she comments.</p>",
  }),

  createEpisode(sundayReel, {
    title: "Three hours, one staircase",
    subtitle: "Everything important in this film happens on the way up. Our desk argues about the way down.",
    duration: "14:30",
    publishedAgo: days(3),
    cover: "cinema-hall",
    summary: `
      <p>Spoilers from 9:40 on, and you were warned at 9:35.</p>
      <p>0:00 Why the lift is broken</p><p>9:40 Who broke it</p>`,
  }),
  createEpisode(sundayReel, {
    title: "The hero’s mother deserves better lines",
    subtitle: "We counted her words. There were nineteen, and eleven were “beta”.",
    duration: "13:05",
    publishedAgo: days(10),
    summary: "<p>With a guest who has played the mother of four men older than she is.</p>",
  }),
  createEpisode(sundayReel, {
    title: "Rain, and other things you can’t afford to film",
    subtitle: "Two tankers, one hose and a song: how a monsoon is made in May.",
    duration: "17:50",
    publishedAgo: days(17.2),
    cover: "monsoon-street",
    summary: "<p>The rain man of the studio retires and takes the valve with him.</p>",
  }),
  createEpisode(sundayReel, {
    title: "A villain for every decade",
    subtitle: "The smuggler, the builder, the minister, the app.",
    duration: "19:00",
    publishedAgo: days(24),
    isForSubscribers: true,
    summary: "<p>You can tell what a country is afraid of by who owns the swimming pool.</p>",
  }),
];
