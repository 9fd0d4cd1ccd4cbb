import { engagementCalls, type EngagementOperations } from "./engagementCalls";
import { pageSettings } from "../network/pageSettings";
import { vendorKit } from "./vendorKit";

export const askEngagement = vendorKit<EngagementOperations>({
  name: "engagement",
  calls: engagementCalls,
  address: pageSettings.ENGAGEMENT_BASE_URL ?? process.env.EXPO_PUBLIC_ENGAGEMENT_BASE_URL,
});
