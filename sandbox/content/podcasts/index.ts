import { embedded as embeddedEnglish, english } from "./english";
import { embedded as embeddedHindi, hindi } from "./hindi";
import { weekly } from "./weekly";

export type { WrittenEpisode } from "./episode";
export { shows } from "./shows";

/** The episodes that stories embed. */
export const episodes = { ...embeddedEnglish, ...embeddedHindi };

/** Every episode of the podcast host, the newest first. */
export const allEpisodes = [...english, ...hindi, ...weekly].sort((a, b) => (a.publishDate < b.publishDate ? 1 : -1));
