/*
 * Defines the sections of both editions once, as constants that stories can share, and groups them
 * into one list per language. Ids and slugs have to stay unique across both lists.
 */
import type { CmsSection } from "../../data/records/story";

/**
 * The one name fills both name fields, so they can't differ. The satisfies check reports a missing
 * or mistyped field but keeps the exact type of the object.
 */
const createSection = (id: number, slug: string, name: string) =>
  ({ id, slug, name, "display-name": name }) satisfies CmsSection;

export const groundReports = createSection(201, "ground-reports", "Ground Reports");
export const politics = createSection(202, "politics", "Politics");
export const environment = createSection(203, "environment", "Environment");
export const economy = createSection(204, "economy", "Work & Money");
export const justice = createSection(205, "justice", "Justice");
export const health = createSection(206, "health", "Health");
export const education = createSection(207, "education", "Education");
export const media = createSection(208, "media", "Media");
export const culture = createSection(209, "culture", "Culture");
export const sport = createSection(210, "sport", "Sport");
export const technology = createSection(211, "technology", "Technology");
export const explained = createSection(212, "explained", "Explained");
export const podcasts = createSection(213, "podcasts", "Podcasts");
export const video = createSection(214, "video", "Video");

/**
 * Hindi sections count from 301 and have slugs that start with "hindi-", which keeps "hindi-video"
 * apart from the English "video".
 */
export const zameenSe = createSection(301, "hindi-zameen-se", "जमीन से");
export const rajneeti = createSection(302, "hindi-rajneeti", "राजनीति");
export const khetiKisani = createSection(303, "hindi-kheti-kisani", "खेती-किसानी");
export const samaj = createSection(304, "hindi-samaj", "समाज");
export const sehat = createSection(305, "hindi-sehat", "सेहत");
export const sanskriti = createSection(306, "hindi-sanskriti", "संस्कृति");
export const charcha = createSection(307, "hindi-media-charcha", "मीडिया");
export const hindiPodcasts = createSection(308, "hindi-podcast", "पॉडकास्ट");
export const hindiVideo = createSection(309, "hindi-video", "वीडियो");

/**
 * A new constant doesn't appear here by itself; it has to be added to the list of its language as
 * well. The order matches the ids.
 */
export const englishSections = [
  groundReports,
  politics,
  environment,
  economy,
  justice,
  health,
  education,
  media,
  culture,
  sport,
  technology,
  explained,
  podcasts,
  video,
];
/**
 * Same order as the ids, from 301 to 309.
 */
export const hindiSections = [
  zameenSe,
  rajneeti,
  khetiKisani,
  samaj,
  sehat,
  sanskriti,
  charcha,
  hindiPodcasts,
  hindiVideo,
];
