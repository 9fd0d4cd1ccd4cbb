import { embedded as embeddedEnglish, english } from "./english";
import { embedded as embeddedHindi, hindi } from "./hindi";
import { weekly } from "./weekly";

export type { SampleEpisode } from "./episode";
export { shows } from "./shows";

/** Episodes that stories embed. */
export const episodes = { ...embeddedEnglish, ...embeddedHindi };

/** All episodes, latest first. */
export const allEpisodes = [...english, ...hindi, ...weekly].sort((a, b) => (a.publishDate < b.publishDate ? 1 : -1));
