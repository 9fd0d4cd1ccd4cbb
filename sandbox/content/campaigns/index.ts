import { activeProjects } from "./activeProjects";
import { finishedProjects } from "./finishedProjects";
import { legalCases } from "./legalCases";

const allCampaigns = [...finishedProjects, ...legalCases, ...activeProjects];

/** All campaigns, in no particular order. */
export const campaigns = allCampaigns.map(({ record }) => record);
/** For each campaign, a collection of related stories. */
export const campaignCollections = allCampaigns.map(({ stories }) => stories);
