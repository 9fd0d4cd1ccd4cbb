import type { Service } from "../../server/service";

/** The link to the community, private podcast feeds, details of a purchase, and the way to the checkout for sponsors. */
export const forSubscribers: Service["open"] = () => ({});
