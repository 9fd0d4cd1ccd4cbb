import { activeProjects } from "./activeProjects";
import { finishedProjects } from "./finishedProjects";
import { legalCases } from "./legalCases";

const all = [...finishedProjects, ...legalCases, ...activeProjects];

/** All campaigns, in no particular order. */
export const campaigns = all.map(({ record }) => record);
/** The stories of each campaign. */
export const campaignCollections = all.map(({ stories }) => stories);
