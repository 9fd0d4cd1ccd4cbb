import { allEpisodes } from "../content/podcasts";
import { fileAnswer } from "../server/files";
import type { Service } from "../server/service";
import { recording } from "../sound/recording";

/** The podcast host, which sends the sound of the episodes. */
export const podcastHost: Service = {
  name: "podcastHost",
  settings: (origin) => ({
    ACAST_BASE_URL: `${origin}/`,
    ACAST_XAPI_KEY: "sample-podcast-host-key",
  }),
  open: () => ({
    "GET /episodes/:file": ({ params, headers }) => {
      const episode = allEpisodes.find(({ id, isSilent }) => params.file === `${id}.wav` && !isSilent);
      if (!episode) return new Response("No such episode\n", { status: 404 });
      return fileAnswer(recording(episode.showId, episode.duration), headers.range);
    },
  }),
};
