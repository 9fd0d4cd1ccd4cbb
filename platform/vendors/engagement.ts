import { runtimeSettings } from "../network/runtimeSettings";
import { createSdkStub } from "./createSdkStub";
import { engagementCalls, type EngagementOperations } from "./engagementCalls";

export const callEngagement = createSdkStub<EngagementOperations>({
  name: "engagement",
  calls: engagementCalls,
  url: runtimeSettings.ENGAGEMENT_BASE_URL ?? process.env.EXPO_PUBLIC_ENGAGEMENT_BASE_URL,
});
