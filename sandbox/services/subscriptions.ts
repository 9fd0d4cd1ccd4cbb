import { planIds } from "../../data/config/outlet";
import type { SubscriptionGroup, SubscriptionPlan, UserSubscription } from "../../data/records/subscription";
import type { TokenUser } from "../accounts";
import { content } from "../content";
import { campaigns } from "../content/campaigns";
import { planGroups } from "../content/plans";
import type { SandboxState } from "../sandboxState";
import { errorResponse } from "../server/responses";
import { toPlainObject, toText, type Call, type Service } from "../server/service";
import { toSandboxUrls } from "./toSandboxUrls";

const accountKey = "sample-subscription-platform-key";
const day = 86_400_000;
/** A new subscription is in its reader's list after so many milliseconds. */
const LISTING_DELAY_MS = 4000;
const RUPEES_PER_DOLLAR = 80;

const groups: readonly SubscriptionGroup[] = [...Object.values(planGroups), ...campaigns];

const getPlanGroup = (planId: unknown) =>
  groups.find(({ subscription_plans: plans }) => plans?.some(({ id }) => id === planId));

const lengths = [
  [/week/i, 7],
  [/month/i, 30],
  [/half/i, 182],
] as const;
const getDurationInDays = ({ title }: SubscriptionPlan) => lengths.find(([name]) => name.test(title))?.[1] ?? 365;

interface SubscriptionRecord extends UserSubscription {
  start_timestamp: string;
  end_timestamp: string;
  /** When it began to show. */
  listedFrom: number;
}

interface SubscriptionDetails {
  id: number;
  group: SubscriptionGroup;
  plan: SubscriptionPlan;
  isRecurring: boolean;
  from?: number;
  gifter?: object | null;
}

function createSubscription({
  id,
  group,
  plan,
  isRecurring,
  from = Date.now(),
  gifter = null,
}: SubscriptionDetails): SubscriptionRecord {
  const isBegun = from <= Date.now();
  const end = from + getDurationInDays(plan) * day;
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
function createInitialSubscriptions(email: string): SubscriptionRecord[] {
  const reader = content.readers.find((each) => each.email === email);
  if (!reader || reader.accountType === "free") return [];
  const group = planGroups[reader.accountType === "administrator" ? "solvane" : "brakken"];
  const plan = group.subscription_plans.find(({ title }) => title === "Annual")!;
  const from = Date.now() - (reader.accountType === "expired" ? 400 : 100) * day;
  return [createSubscription({ id: reader.memberId * 10, group, plan, isRecurring: true, from })];
}

/** What readers bought, were given and cancelled. By e-mail address: a gift can wait for its reader to register. */
class Subscriptions {
  private byEmail = new Map<string, SubscriptionRecord[]>();
  private byPayment = new Map<string, SubscriptionRecord>();
  private lastId = 900_000;

  get(email: string) {
    const address = email.toLowerCase();
    const list = this.byEmail.get(address) ?? createInitialSubscriptions(address);
    this.byEmail.set(address, list);
    return list;
  }

  findByPayment = (payment: string) => this.byPayment.get(payment);

  /** A further subscription begins when the one before it ends. */
  add(payment: string, email: string, sold: Omit<SubscriptionDetails, "id" | "from">) {
    const list = this.get(email);
    const running = list.filter(({ active, status }) => active || status === "pending");
    const from = Math.max(Date.now(), ...running.map(({ end_timestamp: end }) => Date.parse(end)));
    const given = {
      ...createSubscription({ ...sold, id: ++this.lastId, from }),
      listedFrom: Date.now() + LISTING_DELAY_MS,
    };
    list.push(given);
    this.byPayment.set(payment, given);
    return given;
  }
}

export const createSubscriptions = () => new Subscriptions();

const toResponseData = ({ listedFrom: _, ...held }: SubscriptionRecord) => held;

const fieldErrorResponse = (status: number, message: string, about = "subscriber") =>
  Response.json({ message: { [about]: message } }, { status });

function createRoutes({ accounts, charges, contributions, settings, subscriptions }: SandboxState) {
  const withKey = (answer: (call: Call) => Response) => (call: Call) =>
    call.query.key === accountKey ? answer(call) : errorResponse(401, "Unknown key");
  const forMembers = (answer: (call: Call, reader: TokenUser) => Response) =>
    withKey((call) => {
      const reader = accounts.verifyIntegrationToken(call.query.accesstype_jwt ?? "");
      return reader ? answer(call, reader) : errorResponse(401, "Unknown member");
    });

  /** The plan that a body names, and whom it is for. */
  function parseOrder({ body }: Call) {
    const { plan_id: planId, payment_provider: provider, subscription_gift: gift } = toPlainObject(body);
    const group = getPlanGroup(planId);
    const plan = group?.subscription_plans?.find(({ id }) => id === planId);
    if (!group || !plan?.payment_providers?.some((name) => name === provider))
      throw fieldErrorResponse(422, "This plan is no longer available");
    const given = planId === Number(planIds.gift) ? toPlainObject(gift) : null;
    const recipient = toText(given?.email);
    if (given && !recipient.includes("@"))
      throw fieldErrorResponse(422, "Please enter the recipient's email address", "subscription_gift");
    return { group, plan, provider: toText(provider), given, recipient };
  }

  return {
    "GET /api/v1/subscription_groups.json": withKey(() =>
      Response.json({ subscription_groups: Object.values(planGroups) }),
    ),
    "GET /api/v1/campaigns.json": withKey(() => {
      const list = JSON.stringify({ subscription_groups: contributions.campaigns() });
      return new Response(toSandboxUrls(list, settings), { headers: { "content-type": "application/json" } });
    }),

    "GET /api/access/v1/members/me/subscriptions": forMembers((_, { email }) => {
      const list = subscriptions.get(email).filter(({ listedFrom }) => listedFrom <= Date.now());
      return Response.json({ subscriptions: list.map(toResponseData) });
    }),

    "POST /api/access/v1/members/me/subscriptions/preview": forMembers((call, { email }) => {
      const { group, plan, provider } = parseOrder(call);
      const known = charges.findPayment(toText(toPlainObject(call.body).payment_id));
      const isInDollars = provider === "paypal";
      const payment =
        known?.reader === email && known.provider === provider
          ? known
          : charges.requestPayment({
              provider,
              description: `${group.name}: ${plan.title}`,
              cents: isInDollars ? Math.round(plan.price_cents / RUPEES_PER_DOLLAR) : plan.price_cents,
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
      const paymentId = toText(toPlainObject(call.body).payment_id);
      const payment = charges.findPayment(paymentId);
      if (payment?.reader !== reader.email) return fieldErrorResponse(404, "There is no such payment");
      const before = subscriptions.findByPayment(paymentId);
      if (before) return Response.json({ subscription: toResponseData(before) });
      const charge = charges.findCharge(paymentId);
      if (!charge) return fieldErrorResponse(402, "We haven't received this payment yet");

      const { group, plan, provider, given, recipient } = parseOrder(call);
      const isForOnce = given || plan.id === Number(planIds.student) || group.subscription_type === "campaign";
      const subscription = subscriptions.add(paymentId, given ? recipient : reader.email, {
        group,
        plan,
        isRecurring: !isForOnce && provider !== "razorpay",
        gifter: given && { name: toText(given.sender_name), email: reader.email },
      });
      if (group.subscription_type === "campaign") contributions.add(group.id, plan.price_cents);
      charge.isFulfilled = true;
      return Response.json({ subscription: toResponseData(subscription) });
    }),

    "PUT /api/access/v1/members/me/subscriptions/:id/cancel": forMembers(({ params }, { email }) => {
      const held = subscriptions.get(email).find(({ id }) => String(id) === params.id);
      if (held?.plan_occurrence !== "Recurring" || held.status === "cancelled")
        return fieldErrorResponse(404, "This subscription has already been cancelled");
      held.status = "cancelled";
      return Response.json({ subscription: toResponseData(held) });
    }),
  };
}

/** Sells the subscriptions and knows who holds one. */
export const subscriptions: Service = {
  name: "subscriptions",
  settings: (origin) => ({ ACCESS_TYPE_BASE_URL: origin, ACCESS_TYPE_KEY_ID: accountKey }),
  createRoutes,
  situations: [
    {
      name: "Locked story",
      reader: "free",
      prepare: ({ settings }) => `${settings.BASE_URL}/story-detail?story_id=eleven-minute-bill`,
    },
  ],
};
