import type { CmsSection } from "../../data/records/story";

const section = (id: number, slug: string, name: string) =>
  ({ id, slug, name, "display-name": name }) satisfies CmsSection;

export const groundReports = section(201, "ground-reports", "Ground Reports");
export const politics = section(202, "politics", "Politics");
export const environment = section(203, "environment", "Environment");
export const economy = section(204, "economy", "Work & Money");
export const justice = section(205, "justice", "Justice");
export const health = section(206, "health", "Health");
export const education = section(207, "education", "Education");
export const media = section(208, "media", "Media");
export const culture = section(209, "culture", "Culture");
export const sport = section(210, "sport", "Sport");
export const technology = section(211, "technology", "Technology");
export const explained = section(212, "explained", "Explained");
export const podcasts = section(213, "podcasts", "Podcasts");
export const video = section(214, "video", "Video");

export const zameenSe = section(301, "hindi-zameen-se", "जमीन से");
export const rajneeti = section(302, "hindi-rajneeti", "राजनीति");
export const khetiKisani = section(303, "hindi-kheti-kisani", "खेती-किसानी");
export const samaj = section(304, "hindi-samaj", "समाज");
export const sehat = section(305, "hindi-sehat", "सेहत");
export const sanskriti = section(306, "hindi-sanskriti", "संस्कृति");
export const charcha = section(307, "hindi-media-charcha", "मीडिया");
export const hindiPodcasts = section(308, "hindi-podcast", "पॉडकास्ट");
export const hindiVideo = section(309, "hindi-video", "वीडियो");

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
