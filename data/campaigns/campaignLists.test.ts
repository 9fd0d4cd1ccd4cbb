import type { Campaign } from "../records/campaign";
import { getFunding, isOpenForContributions, groupCampaigns } from "./campaignLists";

const createCampaign = (id: number, fields: Partial<Campaign>): Campaign => ({
  id,
  name: `Campaign ${id}`,
  campaign_active: true,
  target_reached: false,
  target_amount: 50_000_000,
  collected_amount: 0,
  currency: "INR",
  ...fields,
});
const createLegalFundCampaign = (id: number, fields: Partial<Campaign>) =>
  createCampaign(id, { description: JSON.stringify({ type: "legal_fund" }), ...fields });
const getIds = (campaigns: readonly Campaign[]) => campaigns.map(({ id }) => id);

test.each([
  [{ target_amount: 80_000, collected_amount: 200 }, 25, 800],
  [{ target_amount: 300_000, collected_amount: 1000 }, 33.3, 3000],
  [{ target_amount: 300_000, collected_amount: 4000 }, 100, 3000],
  [{ target_amount: 1_000_000, collected_amount: 9996 }, 100, 10_000],
  [{ target_amount: undefined, collected_amount: undefined }, 100, 0],
])("calculates the funding of %j: %d %% of %d", (fields, percent, target) =>
  expect(getFunding(createCampaign(1, fields))).toEqual({ percent, target, currencySign: "₹" }),
);

test("lists active and completed projects, newest first, and legal cases separately", () => {
  const campaigns = [
    createCampaign(1, { collected_amount: 499_999 }),
    createCampaign(2, { collected_amount: 500_000 }),
    createCampaign(3, { target_reached: true }),
    createCampaign(4, { campaign_active: false }),
    createCampaign(5, { campaign_active: undefined }),
    createCampaign(6, { description: "{" }),
    createLegalFundCampaign(7, { campaign_active: false }),
    createLegalFundCampaign(8, { target_reached: true }),
    createLegalFundCampaign(9, { target_reached: undefined }),
  ];
  const { valdraCampaigns, legalFundCampaigns, summary } = groupCampaigns(campaigns);
  expect(getIds(valdraCampaigns.activeValdraCampaigns)).toEqual([6, 1]);
  expect(getIds(valdraCampaigns.completedValdraCampaigns)).toEqual([4, 3, 2]);
  expect(getIds(legalFundCampaigns.activeLegalFundCampaigns)).toEqual([7]);
  expect(getIds(legalFundCampaigns.completedLegalFundCampaigns)).toEqual([8]);
  expect(summary.map(({ formattedValue }) => formattedValue)).toEqual([6, "10 Lac", "5 K"]);
  expect(campaigns.filter(isOpenForContributions).map(({ id }) => id)).toEqual([1, 3, 6, 8, 9]);
});

test("shows 0 projects and 0 rupees without campaigns", () =>
  expect(groupCampaigns([]).summary.map(({ formattedValue }) => formattedValue)).toEqual([0, 0, "5 K"]));
