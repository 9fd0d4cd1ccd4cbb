import { transcripts as written } from "../content/podcasts/transcripts";
import { errorResponse } from "../server/responses";
import type { Service } from "../server/service";
import { rewriteEmbedUrls } from "./embeds";

/** What is said in the episodes, in writing. */
export const transcripts: Service = {
  name: "transcripts",
  settings: (origin) => ({
    TRANSCRIPTS_BASE_URL: origin,
  }),
  createRoutes: ({ settings }) => ({
    "GET /transcripts/getTranscript/:id": ({ params }) => {
      const transcript = written.get(params.id ?? "");
      if (transcript === undefined) return errorResponse(404, "No transcript of this episode");
      return Response.json(transcript ? { transcript: rewriteEmbedUrls(transcript, settings) } : {});
    },
  }),
};
