import { toPlainObject, toText, type Service } from "../server/service";
import { createSdkCallRoutes } from "./sdkCalls";

/** Learns who reads and what they do, to greet them with campaigns. */
export const engagement: Service = {
  name: "engagement",
  unlisted: true,
  settings: (origin) => ({ MOENGAGE_WORKSPACE_ID: "SAMPLE0ENGAGEMENT0SPACE0", ENGAGEMENT_BASE_URL: origin }),
  createRoutes: createSdkCallRoutes("engagement", ({ operation, given: [name, properties] }) => {
    const { general, dates } = toPlainObject(properties);
    return operation === "trackEvent"
      ? { name: toText(name), attributes: { ...toPlainObject(general), ...toPlainObject(dates) } }
      : null;
  }),
};
