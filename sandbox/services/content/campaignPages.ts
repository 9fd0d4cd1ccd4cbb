import type { Service } from "../../server/service";

/** The membership programme on the website, where shared projects lead. */
export const campaignPages: Service["open"] = () => ({});
