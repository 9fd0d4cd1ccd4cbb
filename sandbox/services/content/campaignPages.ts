import type { Campaign } from "../../../data/records/campaign";
import { campaignParser } from "../../../data/utilities/campaigns";
import type { SandboxState } from "../../sandboxState";
import type { Call, Routes } from "../../server/service";
import { page } from "./pages";

const isOfFund = (campaign: Campaign) => campaignParser(campaign).parsedInfo.type === "legal_fund";
const share = ({ collected_amount: collected = 0, target_amount: target = 0 }: Campaign) =>
  Math.min(100, Math.floor((collected / (target / 100)) * 100));

/** The membership programme on the website, where shared projects lead those without the app. */
export function campaignPages({ contributions }: SandboxState): Routes {
  const listed = (title: string, intro: string, ofFund: boolean) => () => {
    const links = contributions
      .campaigns()
      .filter((campaign) => isOfFund(campaign) === ofFund)
      .map((each) => `<h2><a href="/valdra?campaignId=${each.id}">${each.name}</a></h2><p>${share(each)} % funded</p>`);
    return page(title, `<p>${intro}</p>${links.join("")}`)();
  };
  const programme = listed(
    "Kesto Valdra",
    "Readers choose a story that ought to be told, and pay for the journey.",
    false,
  );

  return {
    "GET /valdra": (call: Call) => {
      const campaign = contributions.campaigns().find(({ id }) => String(id) === call.query.campaignId);
      if (!campaign) return programme();
      const { parsedInfo: info, imageUrl } = campaignParser(campaign);
      const body = `<img src="${imageUrl}" alt=""><p><b>${share(campaign)} % funded.</b> You can contribute in the app.</p>
${info.summary}<hr><div lang="hi"><h2>${info.hindiTitle}</h2>${info.hindiSummary}</div>`;
      return page(campaign.name, body)();
    },
    "GET /kesto-legal-fund": listed(
      "Legal fund",
      "When somebody sues a reporter for being right, this pays the lawyer.",
      true,
    ),
  };
}
