import type { Campaign } from "../records/campaign";
import { campaignParser } from "../utilities/campaigns";
import { numberFormatterByIndianUnits } from "../utilities/numbers";

/** Converts the target from paise or cents to rupees or dollars, the unit of `collected_amount`. */
const getTarget = ({ target_amount: target = 0 }: Campaign) => target / 100;
const isFunded = (campaign: Campaign) => (campaign.collected_amount ?? 0) >= getTarget(campaign);

/** Compares the amounts instead of reading `target_reached`, which the editors may set too early. */
export const isOpenForContributions = (campaign: Campaign) => campaign.campaign_active === true && !isFunded(campaign);

/** Returns the target in rupees or dollars, and the percentage that has been funded. */
export function getFunding(campaign: Campaign) {
  const target = getTarget(campaign);
  const fundedPercent = ((campaign.collected_amount ?? 0) / target) * 100;
  return {
    target,
    percent: isFunded(campaign) ? 100 : Number(fundedPercent.toFixed(1)),
    currencySign: campaign.currency === "INR" ? "₹" : "$",
  };
}

/** Fixed number, because the subscription platform doesn't count contributors. */
const CONTRIBUTOR_COUNT = 5000;

const compareNewestFirst = (first: Campaign, second: Campaign) => second.id - first.id;

/** Separates reporting projects from legal fund cases. The subscription platform returns both in one list. */
export function groupCampaigns(campaigns: readonly Campaign[]) {
  const parsedCampaigns = campaigns.map((campaign) => campaignParser(campaign));
  const isLegalCase = ({ parsedInfo }: (typeof parsedCampaigns)[number]) => parsedInfo.type === "legal_fund";
  const reportingProjects = parsedCampaigns.filter((campaign) => !isLegalCase(campaign));
  const legalCases = parsedCampaigns.filter(isLegalCase);

  const totals = [
    { title: "Ground reports funded", value: reportingProjects.length },
    { title: "Amount raised", value: reportingProjects.reduce((sum, { collected_amount: paid = 0 }) => sum + paid, 0) },
    { title: "Number of contributors", value: CONTRIBUTOR_COUNT },
  ];
  return {
    valdraCampaigns: {
      kestoValdraCampaigns: reportingProjects,
      activeValdraCampaigns: reportingProjects
        .filter((campaign) => isOpenForContributions(campaign) && campaign.target_reached === false)
        .sort(compareNewestFirst),
      completedValdraCampaigns: reportingProjects
        .filter(
          (campaign) => campaign.campaign_active === false || campaign.target_reached === true || isFunded(campaign),
        )
        .sort(compareNewestFirst),
    },
    legalFundCampaigns: {
      legalFundCampaigns: legalCases,
      activeLegalFundCampaigns: legalCases.filter(({ target_reached: isReached }) => isReached === false),
      completedLegalFundCampaigns: legalCases.filter(({ target_reached: isReached }) => isReached === true),
    },
    summary: totals.map((total, i) => ({
      id: i + 1,
      ...total,
      formattedValue: numberFormatterByIndianUnits(total.value),
    })),
  };
}
