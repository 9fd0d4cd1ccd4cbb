import { toPlainObject, toText, type Service } from "../server/service";
import { createSdkCallRoutes } from "./sdkCalls";

/** The customer engagement platform, which selects in-app messages based on the app's events. */
export const engagementService: Service = {
  name: "engagement",
  isHiddenInPanel: true,
  createSettings: (origin) => ({ MOENGAGE_WORKSPACE_ID: "SAMPLE0ENGAGEMENT0SPACE0", ENGAGEMENT_BASE_URL: origin }),
  createRoutes: createSdkCallRoutes("engagement", ({ operation, args: [name, properties] }) => {
    const { general, dates } = toPlainObject(properties);
    return operation === "trackEvent"
      ? { name: toText(name), attributes: { ...toPlainObject(general), ...toPlainObject(dates) } }
      : null;
  }),
};
