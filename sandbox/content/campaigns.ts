/*
 * Defines the campaigns as subscription records. The texts, the type and the picture address of a
 * campaign don't get fields of their own: `campaign` serialises them into `description`, so a
 * reader of the record has to parse that string as JSON to get them back.
 */
import type { CampaignInfo } from "../../data/records/campaign";
import { campaignPlans } from "./plans";
import { picture } from "./desk/pictures";
import { mediaAddress } from "./site";

const campaign = (id: number, name: string, plans: (typeof campaignPlans)[number], info: CampaignInfo) => ({
  id,
  name,
  subscription_type: "campaign",
  description: JSON.stringify(info),
  subscription_plans: plans,
});

/**
 * Plans are matched by position, so reordering `campaignPlans` would swap those of the two
 * campaigns. A missing group counts as an empty list.
 */
const [first = [], second = []] = campaignPlans;

/** Reporting that readers pay for together. */
export const campaigns = [
  campaign(3100, "Who owns the riverbed", first, {
    type: "valdra",
    imageUrl: `${mediaAddress}/${picture("river-delta").key}`,
    hindiTitle: "नदी की ज़मीन किसकी है",
    summary: "Sand leaves four rivers by the truckload. We want to follow it from the bank to the building site.",
    hindiSummary: "चार नदियों से रेत ट्रकों में भरकर जाती है। हम घाट से इमारत तक उसके पीछे जाना चाहते हैं।",
  }),
  campaign(3200, "A lawyer for the village reporter", second, {
    type: "legal_fund",
    imageUrl: `${mediaAddress}/${picture("courtroom").key}`,
    hindiTitle: "गाँव के रिपोर्टर के लिए वकील",
    summary: "She wrote what the dam’s contractor was paid, and was sued for it in three districts.",
    hindiSummary: "उन्होंने लिखा कि बाँध के ठेकेदार को कितना मिला, और उन पर तीन ज़िलों में मुक़दमा हो गया।",
  }),
];
