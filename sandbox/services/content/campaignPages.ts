import type { Campaign } from "../../../data/records/campaign";
import { campaignParser } from "../../../data/utilities/campaigns";
import type { SandboxState } from "../../sandboxState";
import type { ServiceRequest, Routes } from "../../server/service";
import { createPageHandler } from "./pages";

const isLegalCase = (campaign: Campaign) => campaignParser(campaign).parsedInfo.type === "legal_fund";
const getFundedPercentage = ({ collected_amount: collectedRupees = 0, target_amount: targetPaise = 0 }: Campaign) =>
  Math.min(100, Math.floor((collectedRupees / (targetPaise / 100)) * 100));

/** Campaign pages of the website. Users without the app see them when they open a shared link. */
export function campaignPages({ contributions }: SandboxState): Routes {
  const createCampaignListHandler = (title: string, intro: string, showsLegalCases: boolean) => () => {
    const campaignLinks = contributions
      .getCampaigns()
      .filter((campaign) => isLegalCase(campaign) === showsLegalCases)
      .map(
        (campaign) =>
          `<h2><a href="/valdra?campaignId=${campaign.id}">${campaign.name}</a></h2><p>${getFundedPercentage(campaign)} % funded</p>`,
      );
    return createPageHandler(title, `<p>${intro}</p>${campaignLinks.join("")}`)();
  };
  const handleStoryCampaignList = createCampaignListHandler(
    "Kesto Valdra",
    "Readers choose a story that ought to be told, and pay for the journey.",
    false,
  );

  return {
    "GET /valdra": (request: ServiceRequest) => {
      const campaign = contributions.getCampaigns().find(({ id }) => String(id) === request.query.campaignId);
      if (!campaign) return handleStoryCampaignList();
      const { parsedInfo: details, imageUrl } = campaignParser(campaign);
      const body = `<img src="${imageUrl}" alt=""><p><b>${getFundedPercentage(campaign)} % funded.</b> You can contribute in the app.</p>
${details.summary}<hr><div lang="hi"><h2>${details.hindiTitle}</h2>${details.hindiSummary}</div>`;
      return createPageHandler(campaign.name, body)();
    },
    "GET /kesto-legal-fund": createCampaignListHandler(
      "Legal fund",
      "When somebody sues a reporter for being right, this pays the lawyer.",
      true,
    ),
  };
}
