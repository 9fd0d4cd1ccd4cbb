import { transcripts as written } from "../content/podcasts/transcripts";
import { refused } from "../server/answers";
import type { Service } from "../server/service";
import { linksIn } from "./embeds";

/** What is said in the episodes, in writing. */
export const transcripts: Service = {
  name: "transcripts",
  settings: (origin) => ({
    TRANSCRIPTS_BASE_URL: origin,
  }),
  open: ({ settings }) => ({
    "GET /transcripts/getTranscript/:id": ({ params }) => {
      const transcript = written.get(params.id ?? "");
      if (transcript === undefined) return refused(404, "No transcript of this episode");
      return Response.json(transcript ? { transcript: linksIn(transcript, settings) } : {});
    },
  }),
};
