import { fields, text, type Service } from "../server/service";
import { takesCalls } from "./vendorKit";

/** Learns who reads and what they do, to greet them with campaigns. */
export const engagement: Service = {
  name: "engagement",
  unlisted: true,
  settings: (origin) => ({ MOENGAGE_WORKSPACE_ID: "SAMPLE0ENGAGEMENT0SPACE0", ENGAGEMENT_BASE_URL: origin }),
  open: takesCalls("engagement", ({ operation, given: [name, properties] }) => {
    const { general, dates } = fields(properties);
    return operation === "trackEvent"
      ? { name: text(name), attributes: { ...fields(general), ...fields(dates) } }
      : null;
  }),
};
