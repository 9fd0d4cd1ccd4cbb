import { engagementCalls, keepCall, type AskEngagement } from "./engagementCalls";

/** The service's kit needs the outlet's account. Until it is installed, calls are kept here and go nowhere. */
export const askEngagement: AskEngagement = (operation, ...given) => {
  if (!engagementCalls.length) console.info("No engagement kit is attached: events stay on this phone.");
  keepCall({ operation, given });
};
