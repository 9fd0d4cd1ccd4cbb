import type { SubscriptionGroup, SubscriptionPlan, UserSubscription } from "../../data/records/subscription";
import { planIds } from "../../data/config/outlet";
import type { Bearer } from "../accounts";
import { content } from "../content";
import { campaigns } from "../content/campaigns";
import { planGroups } from "../content/plans";
import { refused } from "../server/answers";
import { fields, text, type Call, type Service } from "../server/service";
import type { World } from "../world";
import { playedHere } from "./playedHere";

const accountKey = "sample-subscription-platform-key";
const day = 86_400_000;
/** A new subscription is in its reader's list after so many milliseconds. */
const SETTLING = 4000;
const DOLLAR = 80;

const groups: readonly SubscriptionGroup[] = [...Object.values(planGroups), ...campaigns];

const groupOf = (planId: unknown) =>
  groups.find(({ subscription_plans: plans }) => plans?.some(({ id }) => id === planId));

const lengths = [
  [/week/i, 7],
  [/month/i, 30],
  [/half/i, 182],
] as const;
const daysOf = ({ title }: SubscriptionPlan) => lengths.find(([name]) => name.test(title))?.[1] ?? 365;

interface Held extends UserSubscription {
  start_timestamp: string;
  end_timestamp: string;
  /** When it began to show. */
  listedFrom: number;
}

interface Sold {
  id: number;
  group: SubscriptionGroup;
  plan: SubscriptionPlan;
  isRecurring: boolean;
  from?: number;
  gifter?: object | null;
}

function subscription({ id, group, plan, isRecurring, from = Date.now(), gifter = null }: Sold): Held {
  const isBegun = from <= Date.now();
  const end = from + daysOf(plan) * day;
  const active = isBegun && end > Date.now();
  return {
    id,
    active,
    status: active ? "active" : isBegun ? "expired" : "pending",
    start_timestamp: new Date(from).toISOString(),
    end_timestamp: new Date(end).toISOString(),
    plan_occurrence: isRecurring ? "Recurring" : "One Time",
    subscription_type: group.subscription_type,
    plan_id: plan.id,
    plan_name: plan.title,
    plan_amount_cents: plan.price_cents,
    subscription_group_id: group.id,
    group_name: group.name,
    group_description: group.description,
    subscriber_id: `sub-${id}`,
    gifter,
    listedFrom: Date.now(),
  };
}

/** What a seeded reader holds from the start. */
function seededFor(email: string): Held[] {
  const reader = content.readers.find((each) => each.email === email);
  if (!reader || reader.situation === "free") return [];
  const group = planGroups[reader.situation === "administrator" ? "solvane" : "brakken"];
  const plan = group.subscription_plans.find(({ title }) => title === "Annual")!;
  const from = Date.now() - (reader.situation === "expired" ? 400 : 100) * day;
  return [subscription({ id: reader.memberId * 10, group, plan, isRecurring: true, from })];
}

/** What readers bought, were given and cancelled. By e-mail address: a gift can wait for its reader to register. */
class Subscriptions {
  private held = new Map<string, Held[]>();
  private ordered = new Map<string, Held>();
  private lastId = 900_000;

  of(email: string) {
    const address = email.toLowerCase();
    const list = this.held.get(address) ?? seededFor(address);
    this.held.set(address, list);
    return list;
  }

  orderFor = (payment: string) => this.ordered.get(payment);

  /** A further subscription begins when the one before it ends. */
  give(payment: string, email: string, sold: Omit<Sold, "id" | "from">) {
    const list = this.of(email);
    const running = list.filter(({ active, status }) => active || status === "pending");
    const from = Math.max(Date.now(), ...running.map(({ end_timestamp: end }) => Date.parse(end)));
    const given = { ...subscription({ ...sold, id: ++this.lastId, from }), listedFrom: Date.now() + SETTLING };
    list.push(given);
    this.ordered.set(payment, given);
    return given;
  }
}

export const createSubscriptions = () => new Subscriptions();

const shown = ({ listedFrom: _, ...held }: Held) => held;

const refusal = (status: number, message: string, about = "subscriber") =>
  Response.json({ message: { [about]: message } }, { status });

function open({ accounts, charges, contributions, settings, subscriptions }: World) {
  const withKey = (answer: (call: Call) => Response) => (call: Call) =>
    call.query.key === accountKey ? answer(call) : refused(401, "Unknown key");
  const forMembers = (answer: (call: Call, reader: Bearer) => Response) =>
    withKey((call) => {
      const reader = accounts.bearerOf(call.query.accesstype_jwt ?? "");
      return reader ? answer(call, reader) : refused(401, "Unknown member");
    });

  /** The plan that a body names, and whom it is for. */
  function wanted({ body }: Call) {
    const { plan_id: planId, payment_provider: provider, subscription_gift: gift } = fields(body);
    const group = groupOf(planId);
    const plan = group?.subscription_plans?.find(({ id }) => id === planId);
    if (!group || !plan?.payment_providers?.some((name) => name === provider))
      throw refusal(422, "This plan is no longer available");
    const given = planId === Number(planIds.gift) ? fields(gift) : null;
    const recipient = text(given?.email);
    if (given && !recipient.includes("@"))
      throw refusal(422, "Please enter the recipient's email address", "subscription_gift");
    return { group, plan, provider: text(provider), given, recipient };
  }

  return {
    "GET /api/v1/subscription_groups.json": withKey(() =>
      Response.json({ subscription_groups: Object.values(planGroups) }),
    ),
    "GET /api/v1/campaigns.json": withKey(() => {
      const list = JSON.stringify({ subscription_groups: contributions.campaigns() });
      return new Response(playedHere(list, settings), { headers: { "content-type": "application/json" } });
    }),

    "GET /api/access/v1/members/me/subscriptions": forMembers((_, { email }) => {
      const list = subscriptions.of(email).filter(({ listedFrom }) => listedFrom <= Date.now());
      return Response.json({ subscriptions: list.map(shown) });
    }),

    "POST /api/access/v1/members/me/subscriptions/preview": forMembers((call, { email }) => {
      const { group, plan, provider } = wanted(call);
      const known = charges.payment(text(fields(call.body).payment_id));
      const isInDollars = provider === "paypal";
      const payment =
        known?.reader === email && known.provider === provider
          ? known
          : charges.ask({
              provider,
              what: `${group.name}: ${plan.title}`,
              cents: isInDollars ? Math.round(plan.price_cents / DOLLAR) : plan.price_cents,
              currency: isInDollars ? "USD" : plan.price_currency,
              reader: email,
            });
      return Response.json({
        price_cents: payment.cents,
        price_currency: payment.currency,
        payment: { id: payment.id, client_secret: `${payment.id}_secret` },
      });
    }),

    "POST /api/access/v1/members/me/subscriptions": forMembers((call, reader) => {
      const paymentId = text(fields(call.body).payment_id);
      const payment = charges.payment(paymentId);
      if (payment?.reader !== reader.email) return refusal(404, "There is no such payment");
      const before = subscriptions.orderFor(paymentId);
      if (before) return Response.json({ subscription: shown(before) });
      const charge = charges.of(paymentId);
      if (!charge) return refusal(402, "We haven't received this payment yet");

      const { group, plan, provider, given, recipient } = wanted(call);
      const isForOnce = given || plan.id === Number(planIds.student) || group.subscription_type === "campaign";
      const subscription = subscriptions.give(paymentId, given ? recipient : reader.email, {
        group,
        plan,
        isRecurring: !isForOnce && provider !== "razorpay",
        gifter: given && { name: text(given.sender_name), email: reader.email },
      });
      if (group.subscription_type === "campaign") contributions.add(group.id, plan.price_cents);
      charge.isServed = true;
      return Response.json({ subscription: shown(subscription) });
    }),

    "PUT /api/access/v1/members/me/subscriptions/:id/cancel": forMembers(({ params }, { email }) => {
      const held = subscriptions.of(email).find(({ id }) => String(id) === params.id);
      if (held?.plan_occurrence !== "Recurring" || held.status === "cancelled")
        return refusal(404, "This subscription has already been cancelled");
      held.status = "cancelled";
      return Response.json({ subscription: shown(held) });
    }),
  };
}

/** Sells the subscriptions and knows who holds one. */
export const subscriptions: Service = {
  name: "subscriptions",
  settings: (origin) => ({ ACCESS_TYPE_BASE_URL: origin, ACCESS_TYPE_KEY_ID: accountKey }),
  open,
  situations: [
    {
      name: "Locked story",
      reader: "free",
      prepare: ({ settings }) => `${settings.BASE_URL}/story-detail?story_id=eleven-minute-bill`,
    },
  ],
};
