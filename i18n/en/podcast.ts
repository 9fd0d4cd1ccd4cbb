export const podcast = {
  Shows: "Shows",
  Queue: "Queue",
  Downloads: "Downloads",
  History: "History",
  AllShows: "ALL SHOWS",
  DownloadsCaps: "DOWNLOADS",
  LatestEpisodes: "LATEST EPISODES",
  RecentlyPlayed: "RECENTLY PLAYED",
  ClearQueue: "Clear Queue",
  GoToPlayer: "Go To Player",
  timecodes: "Timecodes:",
  until: " to {{end}} - ",
};
