import { allEpisodes } from "../content/podcasts";
import { fileResponse } from "../server/fileResponse";
import type { Service } from "../server/service";
import { createWavFile } from "../sound/createWavFile";

/** Imitates the podcast hosting service, which streams the audio of episodes. */
export const podcastHostingService: Service = {
  name: "podcastHost",
  createSettings: (origin) => ({
    ACAST_BASE_URL: `${origin}/`,
    ACAST_XAPI_KEY: "sample-podcast-host-key",
  }),
  createRoutes: () => ({
    "GET /episodes/:file": ({ params, headers }) => {
      const episode = allEpisodes.find(({ id, hasNoAudio }) => params.file === `${id}.wav` && !hasNoAudio);
      if (!episode) return new Response("No such episode\n", { status: 404 });
      return fileResponse(createWavFile(episode.showId, episode.duration), headers.range);
    },
  }),
};
