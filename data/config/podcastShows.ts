import type { PodcastShow } from "../records/podcast";
import { pictureKeys, showIds } from "./outlet";
import { S3_BASE_URL } from "./settings";

/** The shows that have a private feed for subscribers. */
export const podcastShows: readonly PodcastShow[] = [
  {
    id: showIds.riverDesk,
    title: "The River Desk",
    summary: "Reporters follow one river from its source to the sea, and meet everyone who lives off it.",
    cover: S3_BASE_URL + pictureKeys.riverDesk,
    lang: "en",
  },
  {
    id: showIds.lamplight,
    title: "Lamplight Hours",
    summary: "Long evening conversations with people who have seen the news from the inside.",
    cover: S3_BASE_URL + pictureKeys.lamplight,
    lang: "en",
  },
  {
    id: showIds.inkedFinger,
    title: "Inked Finger",
    summary: "Elections, one constituency at a time: who votes, who doesn’t, and what they were promised.",
    cover: S3_BASE_URL + pictureKeys.inkedFinger,
    lang: "en",
  },
  {
    id: showIds.twoFaces,
    title: "दो चेहरे, एक बात",
    summary: "एक सवाल, दो मेहमान और कोई शोर नहीं: हर हफ़्ते एक ऐसी बहस जो सुनी जा सके।",
    cover: S3_BASE_URL + pictureKeys.twoFaces,
    lang: "hi",
  },
];
