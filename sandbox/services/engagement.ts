import { fields, text, type Call, type Service } from "../server/service";
import type { World } from "../world";

/** Learns who reads and what they do, to greet them with campaigns. */
export const engagement: Service = {
  name: "engagement",
  unlisted: true,
  settings: (origin) => ({ MOENGAGE_WORKSPACE_ID: "SAMPLE0ENGAGEMENT0SPACE0", ENGAGEMENT_BASE_URL: origin }),
  open: ({ events }: World) => ({
    "POST /calls": ({ body }: Call) => {
      if (!Array.isArray(body)) return Response.json({ message: "A list of calls is needed" }, { status: 400 });
      for (const { operation, given = [] } of body) {
        const [name, { general, dates }] = [text(given[0]), fields(given[1])];
        if (operation === "trackEvent") events.push({ name, attributes: { ...fields(general), ...fields(dates) } });
      }
      return Response.json({ taken: body.length });
    },
  }),
};
