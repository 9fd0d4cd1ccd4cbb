import { content } from "../content";
import { refused } from "../server/answers";
import type { Call, Service } from "../server/service";
import type { World } from "../world";

const accountKey = "sample-subscription-platform-key";
const day = 86_400_000;

/** Prices in rupees. */
const plans = (names: readonly [id: number, title: string, price: number][]) =>
  names.map(([id, title, price]) => ({
    id,
    title,
    price_cents: price * 100,
    price_currency: "INR",
    payment_providers: ["razorpay", "stripe", "paypal"],
  }));

const groups = [
  {
    id: 114,
    name: "Brakken",
    subscription_plans: plans([
      [2101, "Weekly", 10],
      [2102, "Monthly", 300],
      [2103, "Annual", 3000],
      [2104, "Student, one year", 1500],
      [2105, "Gift, one year", 3000],
    ]),
  },
  {
    id: 116,
    name: "Brakken Pelmar",
    subscription_plans: plans([
      [2201, "Monthly", 500],
      [2202, "Annual", 4999],
    ]),
  },
  {
    id: 113,
    name: "Solvane",
    subscription_plans: plans([
      [2301, "Weekly", 15],
      [2302, "Monthly", 1000],
      [2303, "Half a year", 5000],
      [2304, "Annual", 10_000],
    ]),
  },
  {
    id: 805,
    name: "Kesto Pelmar Joint",
    subscription_plans: plans([
      [2401, "Monthly", 1599],
      [2402, "Annual", 4999],
    ]),
  },
].map((group) => ({ ...group, subscription_type: "standard", description: `${group.name} subscription` }));

/** What a seeded reader holds. The same reader gets the same answer, whenever they ask. */
function heldBy(id: number) {
  const situation = content.readers.find((reader) => reader.memberId === id)?.situation;
  if (!situation || situation === "free") return [];
  const active = situation !== "expired";
  const group = situation === "administrator" ? groups[2]! : groups[0]!;
  const plan = group.subscription_plans.find(({ title }) => title === "Annual")!;
  return [
    {
      id: id * 10,
      active,
      status: active ? "active" : "expired",
      start_timestamp: new Date(Date.now() - (active ? 100 : 400) * day).toISOString(),
      end_timestamp: new Date(Date.now() + (active ? 265 : -35) * day).toISOString(),
      plan_occurrence: "Recurring",
      subscription_type: group.subscription_type,
      plan_id: plan.id,
      plan_name: plan.title,
      plan_amount_cents: plan.price_cents,
      subscription_group_id: group.id,
      group_name: group.name,
      group_description: group.description,
      subscriber_id: `sub-${id}`,
      gifter: null,
    },
  ];
}

function open({ accounts }: World) {
  const withKey = (answer: (call: Call) => Response) => (call: Call) =>
    call.query.key === accountKey ? answer(call) : refused(401, "Unknown key");

  return {
    "GET /api/v1/subscription_groups.json": withKey(() => Response.json({ subscription_groups: groups })),
    "GET /api/access/v1/members/me/subscriptions": withKey(({ query }) => {
      const reader = accounts.bearerOf(query.accesstype_jwt ?? "");
      return reader ? Response.json({ subscriptions: heldBy(reader.id) }) : refused(401, "Unknown member");
    }),
  };
}

/** Sells the subscriptions and knows who holds one. */
export const subscriptions: Service = {
  name: "subscriptions",
  settings: (origin) => ({ ACCESS_TYPE_BASE_URL: origin, ACCESS_TYPE_KEY_ID: accountKey }),
  open,
};
