import type { PodcastShow } from "../records/podcast";
import { imageKeys, podcastShowIds, podcastShowSlugs } from "./outlet";
import { BASE_URL, S3_BASE_URL } from "./settings";

/** Only the podcast shows with a private feed for subscribers, not all shows. */
export const podcastShows: readonly PodcastShow[] = [
  {
    id: podcastShowIds.downstream,
    title: "Downstream",
    summary: "Reporters follow one river from its source to the sea, and meet everyone who lives off it.",
    cover: S3_BASE_URL + imageKeys.downstream,
    lang: "en",
  },
  {
    id: podcastShowIds.inkedFinger,
    title: "Inked Finger",
    summary: "Elections, one constituency at a time: who votes, who doesn’t, and what they were promised.",
    cover: S3_BASE_URL + imageKeys.inkedFinger,
    lang: "en",
  },
  {
    id: podcastShowIds.faceToFace,
    title: "The Long Answer",
    summary: "One guest, one question, and all the time that the answer needs.",
    cover: S3_BASE_URL + imageKeys.faceToFace,
    lang: "en",
  },
  {
    id: podcastShowIds.diyaTale,
    title: "दीया तले",
    summary: "गाँव-क़स्बों की वे कहानियाँ जो शाम ढलने के बाद सुनाई जाती हैं।",
    cover: S3_BASE_URL + imageKeys.diyaTale,
    lang: "hi",
  },
];

/** Titles of the shows that the Podcast tab lists first. */
export const PODCAST_SHOW_ORDER: readonly string[] = Object.keys(podcastShowSlugs).slice(0, 7);

/** URLs of the podcast shows' pages on the website, by title of the show. Used for sharing. */
export const showShareLinks: Readonly<Record<string, string>> = {
  ...Object.fromEntries(
    Object.entries(podcastShowSlugs).map(([title, page]) => [title, `${BASE_URL}/podcast/${page}`]),
  ),
  /** Page with all shows. */
  default: `${BASE_URL}/podcast`,
};
