import type { HindiTexts } from "./HindiTexts";

export const podcast: HindiTexts<"podcast"> = {
  Shows: "शो",
  Queue: "प्लेलिस्ट",
  Downloads: "डाउनलोड",
  History: "हिस्ट्री",
  AllShows: "सभी शो",
  DownloadsCaps: "डाउनलोड",
  LatestEpisodes: "ताजा एपिसोड",
  RecentlyPlayed: "हाल में सुने गए",
  ClearQueue: "प्लेलिस्ट खाली करें",
  GoToPlayer: "प्लेयर पर जाएं",
  timecodes: "किस मिनट पर क्या:",
  until: " से {{end}} - ",
};
