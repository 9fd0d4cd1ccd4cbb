import { transcriptsByEpisode as sampleTranscripts } from "../content/podcasts/transcripts";
import { errorResponse } from "../server/responses";
import type { Service } from "../server/service";
import { rewriteEmbedUrls } from "./embeds";

/** Transcripts of podcast episodes. */
export const transcriptsService: Service = {
  name: "transcripts",
  createSettings: (origin) => ({
    TRANSCRIPTS_BASE_URL: origin,
  }),
  createRoutes: ({ settings }) => ({
    "GET /transcripts/getTranscript/:id": ({ params }) => {
      const transcript = sampleTranscripts.get(params.id ?? "");
      if (transcript === undefined) return errorResponse(404, "No transcript of this episode");
      return Response.json(transcript ? { transcript: rewriteEmbedUrls(transcript, settings) } : {});
    },
  }),
};
