import { content } from "../content";
import { planGroups } from "../content/plans";
import { refused } from "../server/answers";
import type { Call, Service } from "../server/service";
import type { World } from "../world";

const accountKey = "sample-subscription-platform-key";
const day = 86_400_000;

/** What readers bought, gave and cancelled, and what the campaigns have raised. */
export const createSubscriptions = () => ({});

/** What a seeded reader holds. The same reader gets the same answer, whenever they ask. */
export function heldBy(id: number) {
  const situation = content.readers.find((reader) => reader.memberId === id)?.situation;
  if (!situation || situation === "free") return [];
  const active = situation !== "expired";
  const group = planGroups[situation === "administrator" ? "solvane" : "brakken"];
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
    "GET /api/v1/subscription_groups.json": withKey(() =>
      Response.json({ subscription_groups: Object.values(planGroups) }),
    ),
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
