import { cases } from "./cases";
import { finished } from "./finished";
import { underWay } from "./underWay";

const all = [...finished, ...cases, ...underWay];

/** What readers pay for together, in no order that the app could rely on. */
export const campaigns = all.map(({ record }) => record);
/** The stories that came of it. */
export const campaignCollections = all.map(({ stories }) => stories);
