import type { Campaign } from "../../../data/records/campaign";
import { campaignParser } from "../../../data/utilities/campaigns";
import type { SandboxState } from "../../sandboxState";
import type { Call, Routes } from "../../server/service";
import { createPageHandler } from "./pages";

const isLegalCase = (campaign: Campaign) => campaignParser(campaign).parsedInfo.type === "legal_fund";
const getFundedPercentage = ({ collected_amount: collected = 0, target_amount: target = 0 }: Campaign) =>
  Math.min(100, Math.floor((collected / (target / 100)) * 100));

/** Campaign pages of the website. Shared links open them on devices without the app. */
export function campaignPages({ contributions }: SandboxState): Routes {
  const createListPage = (title: string, intro: string, hasLegalCases: boolean) => () => {
    const links = contributions
      .getCampaigns()
      .filter((campaign) => isLegalCase(campaign) === hasLegalCases)
      .map(
        (campaign) =>
          `<h2><a href="/valdra?campaignId=${campaign.id}">${campaign.name}</a></h2><p>${getFundedPercentage(campaign)} % funded</p>`,
      );
    return createPageHandler(title, `<p>${intro}</p>${links.join("")}`)();
  };
  const showProgramme = createListPage(
    "Kesto Valdra",
    "Readers choose a story that ought to be told, and pay for the journey.",
    false,
  );

  return {
    "GET /valdra": (call: Call) => {
      const campaign = contributions.getCampaigns().find(({ id }) => String(id) === call.query.campaignId);
      if (!campaign) return showProgramme();
      const { parsedInfo: info, imageUrl } = campaignParser(campaign);
      const body = `<img src="${imageUrl}" alt=""><p><b>${getFundedPercentage(campaign)} % funded.</b> You can contribute in the app.</p>
${info.summary}<hr><div lang="hi"><h2>${info.hindiTitle}</h2>${info.hindiSummary}</div>`;
      return createPageHandler(campaign.name, body)();
    },
    "GET /kesto-legal-fund": createListPage(
      "Legal fund",
      "When somebody sues a reporter for being right, this pays the lawyer.",
      true,
    ),
  };
}
