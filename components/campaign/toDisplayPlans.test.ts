import { KESTO_VALDRA_PLAN_CONFIG, LEGAL_FUND_PLAN_CONFIG } from "../../data/config/tiers";
import { toDisplayPlans } from "./toDisplayPlans";

const createPlan = (title: string, price_cents = 50_100, price_currency = "INR") => ({
  id: 1,
  title,
  price_cents,
  price_currency,
});
const [tavrinTier, , , , saphenTier] = KESTO_VALDRA_PLAN_CONFIG;
const [varnelTier] = LEGAL_FUND_PLAN_CONFIG;

// Despite their names, the `…_PLAN_CONFIG` tables contain tiers. The title of a plan determines its tier.
test.each([
  ["Saphen Annual", KESTO_VALDRA_PLAN_CONFIG, false, saphenTier?.image],
  ["Saphen or Tavrin", KESTO_VALDRA_PLAN_CONFIG, false, tavrinTier?.image],
  ["VARNEL", LEGAL_FUND_PLAN_CONFIG, true, varnelTier?.darkImage],
  ["Saphen Annual", LEGAL_FUND_PLAN_CONFIG, false, ""],
])("gives %s the image of its tier", (title, tiers, isDark, image) =>
  expect(toDisplayPlans([createPlan(title)], tiers, isDark)[0]?.image).toBe(image),
);

test.each([
  [50_100, "INR", "₹  501"],
  [99_950, "INR", "₹  999.5"],
  [1200, "EUR", "$  12"],
])("formats %d in %s as %s", (cents, currency, price) =>
  expect(toDisplayPlans([createPlan("", cents, currency)], [], false)[0]?.formattedPrice).toBe(price),
);
