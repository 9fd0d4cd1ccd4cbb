/*
 * Lists the video shows of each language with consecutive ids. English shows have 401 to 424 and
 * Hindi shows 501 to 522, so the two ranges don't overlap as long as the English list has at most
 * 100 names.
 */
import type { CmsSection } from "../../../data/records/story";
import type { Language } from "../../../i18n/languages";

type VideoShow = Pick<CmsSection, "id"> & { name: string };

/**
 * The id depends on the position: the third English name gets 401 + 2 = 403. A name inserted in
 * the alphabet therefore shifts the ids of the shows after it, and whatever refers to those ids
 * then means a different show.
 */
const createShows = (first: number, names: readonly string[]): readonly VideoShow[] =>
  names.map((name, i) => ({ id: first + i, name }));

/** Each video show has its own section on the website. */
export const videoShows: Readonly<Record<Language, readonly VideoShow[]>> = {
  en: createShows(401, [
    "A Chair by the Window",
    "After the Verdict",
    "Borrowed Kitchen",
    "Budget on a Napkin",
    "Court Steps",
    "Dialect Diaries",
    "Fact or Forward",
    "First Bus Out",
    "Ground Floor",
    "Half a Headline",
    "Last Mile, First Person",
    "Letters to the Desk",
    "Market Day",
    "Night Shift",
    "One Map, Ten Minutes",
    "Parliament, Slowly",
    "Press Box",
    "Rewind the Bulletin",
    "Rivers We Crossed",
    "Small Town Cinema",
    "The Correction",
    "The Long Queue",
    "Two Mics",
    "Who Paid for This?",
  ]),
  hi: createShows(501, [
    "आधी हेडलाइन",
    "आखिरी गांव",
    "कचहरी की सीढ़ियां",
    "किसकी जेब से",
    "खबर का पीछा",
    "गली का नक्शा",
    "चाय पर संसद",
    "चुनावी थैला",
    "छोटे शहर का सिनेमा",
    "दस मिनट में कानून",
    "दो माइक",
    "नदी के उस पार",
    "पहली बस",
    "फॉरवर्ड या फर्जी",
    "बजट की पर्ची",
    "बोली-बानी",
    "मंडी का दिन",
    "रात की पाली",
    "लंबी कतार",
    "संपादक के नाम",
    "सुधार",
    "हमारी रसोई",
  ]),
};
