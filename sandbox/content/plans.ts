import { planIds } from "../../data/config/outlet";
import { KESTO_VALDRA_PLAN_CONFIG } from "../../data/config/tiers";
import type { SubscriptionPlan } from "../../data/records/subscription";

export const plan = (id: string, title: string, rupees: number): SubscriptionPlan => ({
  id: Number(id),
  title,
  price_cents: rupees * 100,
  price_currency: "INR",
  payment_providers: ["stripe", "razorpay", "paypal"],
});

const group = (id: number, name: string, subscription_plans: readonly SubscriptionPlan[]) => ({
  id,
  name,
  subscription_type: "standard",
  description: `${name} subscription`,
  subscription_plans,
});

const { brakken, brakkenPelmar, solvane, solvanePelmar, student, gift, valdraCampaigns } = planIds;

/** Plans of the subscription platform, in the groups that the app's plan cards refer to. */
export const planGroups = {
  brakken: group(114, "Brakken", [
    plan(brakken.weekly, "Weekly", 10),
    plan(brakken.monthly, "Monthly", 300),
    plan(brakken.annual, "Annual", 3000),
    plan(student, "Student, one year", 1500),
    plan(gift, "Gift, one year", 3000),
  ]),
  brakkenPelmar: group(116, "Brakken Pelmar", [
    plan(brakkenPelmar.monthly, "Monthly", 500),
    plan(brakkenPelmar.annual, "Annual", 4999),
  ]),
  solvane: group(113, "Solvane", [
    plan(solvane.weekly, "Weekly", 15),
    plan(solvane.monthly, "Monthly", 1000),
    plan(solvane.halfAnnual, "Half a year", 5000),
    plan(solvane.annual, "Annual", 10_000),
  ]),
  solvanePelmar: group(805, "Kesto Pelmar Joint", [
    plan(solvanePelmar.monthly, "Monthly", 1599),
    plan(solvanePelmar.annual, "Annual", 4999),
  ]),
};

/** Parses the price on a tier's card, such as "₹11,000". */
export const parseRupees = (price = "") => Number(price.replace(/\D/g, ""));

/** Returns the price that the app shows on the tier's card. */
const findPrice = (title: string) =>
  parseRupees(KESTO_VALDRA_PLAN_CONFIG.find(({ alias }) => title.toLowerCase().includes(alias))?.price);

/** Plans of the campaigns in `data/config/outlet.ts`, in the same order. */
export const campaignPlans = valdraCampaigns.map((campaign) =>
  Object.entries(campaign).map(([title, id]) => plan(id, title, findPrice(title))),
);
