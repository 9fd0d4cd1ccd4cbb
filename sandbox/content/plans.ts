import { planIds } from "../../data/config/outlet";
import { KESTO_VALDRA_PLAN_CONFIG } from "../../data/config/tiers";
import type { SubscriptionPlan } from "../../data/records/subscription";

export const createPlan = (id: string, title: string, rupees: number): SubscriptionPlan => ({
  id: Number(id),
  title,
  price_cents: rupees * 100,
  price_currency: "INR",
  payment_providers: ["stripe", "razorpay", "paypal"],
});

const createPlanGroup = (id: number, name: string, subscription_plans: readonly SubscriptionPlan[]) => ({
  id,
  name,
  subscription_type: "standard",
  description: `${name} subscription`,
  subscription_plans,
});

const { brakken, brakkenPelmar, solvane, solvanePelmar, student, gift, valdraCampaigns } = planIds;

/** Plans of the subscription platform. The app's plan cards refer to these groups and plan ids. */
export const planGroups = {
  brakken: createPlanGroup(114, "Brakken", [
    createPlan(brakken.weekly, "Weekly", 10),
    createPlan(brakken.monthly, "Monthly", 300),
    createPlan(brakken.annual, "Annual", 3000),
    createPlan(student, "Student, one year", 1500),
    createPlan(gift, "Gift, one year", 3000),
  ]),
  brakkenPelmar: createPlanGroup(116, "Brakken Pelmar", [
    createPlan(brakkenPelmar.monthly, "Monthly", 500),
    createPlan(brakkenPelmar.annual, "Annual", 4999),
  ]),
  solvane: createPlanGroup(113, "Solvane", [
    createPlan(solvane.weekly, "Weekly", 15),
    createPlan(solvane.monthly, "Monthly", 1000),
    createPlan(solvane.halfAnnual, "Half a year", 5000),
    createPlan(solvane.annual, "Annual", 10_000),
  ]),
  solvanePelmar: createPlanGroup(805, "Kesto Pelmar Joint", [
    createPlan(solvanePelmar.monthly, "Monthly", 1599),
    createPlan(solvanePelmar.annual, "Annual", 4999),
  ]),
};

/** Parses the price on a tier's card, such as "₹11,000". */
export const parseRupees = (price = "") => Number(price.replace(/\D/g, ""));

/** Returns the price that the app shows on the tier's card. */
const findPrice = (title: string) =>
  parseRupees(KESTO_VALDRA_PLAN_CONFIG.find(({ alias }) => title.toLowerCase().includes(alias))?.price);

/** Plans for the campaigns whose plan ids are in `data/config/outlet.ts`, in the same order. */
export const campaignPlans = valdraCampaigns.map((campaign) =>
  Object.entries(campaign).map(([title, id]) => createPlan(id, title, findPrice(title))),
);
