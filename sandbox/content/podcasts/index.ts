import { embeddedEpisodes as embeddedEnglish, englishEpisodes } from "./english";
import { embeddedEpisodes as embeddedHindi, hindiEpisodes } from "./hindi";
import { weeklyEpisodes } from "./weekly";

export type { SampleEpisode } from "./episode";
export { shows } from "./shows";

/** Episodes that stories embed. */
export const embeddedEpisodes = { ...embeddedEnglish, ...embeddedHindi };

/** All episodes, latest first. */
export const allEpisodes = [...englishEpisodes, ...hindiEpisodes, ...weeklyEpisodes].sort((a, b) =>
  a.publishDate < b.publishDate ? 1 : -1,
);
