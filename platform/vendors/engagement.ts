import { runtimeSettings } from "../network/runtimeSettings";
import { createSdkStub } from "./createSdkStub";
import { engagementCalls, type EngagementOperations } from "./engagementCalls";

/** Calls the engagement SDK, which sends push notifications and shows campaigns in the app. */
export const callEngagementSdk = createSdkStub<EngagementOperations>({
  name: "engagement",
  calls: engagementCalls,
  url: runtimeSettings.ENGAGEMENT_BASE_URL ?? process.env.EXPO_PUBLIC_ENGAGEMENT_BASE_URL,
});
