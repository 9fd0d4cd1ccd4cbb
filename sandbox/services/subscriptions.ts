import { planIds } from "../../data/config/outlet";
import type { SubscriptionGroup, SubscriptionPlan, UserSubscription } from "../../data/records/subscription";
import type { UserIdentity } from "../accounts";
import { content } from "../content";
import { campaigns } from "../content/campaigns";
import { planGroups } from "../content/plans";
import type { SandboxState } from "../sandboxState";
import { errorResponse } from "../server/responses";
import { toPlainObject, toText, type ServiceRequest, type Service } from "../server/service";
import { toSandboxUrls } from "./toSandboxUrls";

const apiKey = "sample-subscription-platform-key";
const DAY_MS = 86_400_000;
/** Time after a purchase until the new subscription appears in the user's list. */
const PURCHASE_PROCESSING_MS = 4000;
const RUPEES_PER_DOLLAR = 80;

const planGroupsAndCampaigns: readonly SubscriptionGroup[] = [...Object.values(planGroups), ...campaigns];

const getPlanGroup = (planId: unknown) =>
  planGroupsAndCampaigns.find(({ subscription_plans: plans }) => plans?.some(({ id }) => id === planId));

const planDurationsInDays = [
  [/week/i, 7],
  [/month/i, 30],
  [/half/i, 182],
] as const;
const getDurationInDays = ({ title }: SubscriptionPlan) =>
  planDurationsInDays.find(([pattern]) => pattern.test(title))?.[1] ?? 365;

interface SubscriptionRecord extends UserSubscription {
  start_timestamp: string;
  end_timestamp: string;
  /** When the subscription starts to appear in the user's list, as a timestamp in milliseconds. */
  listedFromTime: number;
}

interface SubscriptionDetails {
  id: number;
  group: SubscriptionGroup;
  plan: SubscriptionPlan;
  isRecurring: boolean;
  startsAt?: number;
  gifter?: object | null;
}

function createSubscription({
  id,
  group,
  plan,
  isRecurring,
  startsAt = Date.now(),
  gifter = null,
}: SubscriptionDetails): SubscriptionRecord {
  const hasStarted = startsAt <= Date.now();
  const endsAt = startsAt + getDurationInDays(plan) * DAY_MS;
  const active = hasStarted && endsAt > Date.now();
  return {
    id,
    active,
    status: active ? "active" : hasStarted ? "expired" : "pending",
    start_timestamp: new Date(startsAt).toISOString(),
    end_timestamp: new Date(endsAt).toISOString(),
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
    listedFromTime: Date.now(),
  };
}

/** Returns the subscriptions that a test user has when the sandbox starts. */
function createInitialSubscriptions(email: string): SubscriptionRecord[] {
  const testUser = content.testUsers.find((user) => user.email === email);
  if (!testUser || testUser.accountType === "free") return [];
  const group = planGroups[testUser.accountType === "administrator" ? "solvane" : "brakken"];
  const plan = group.subscription_plans.find(({ title }) => title === "Annual")!;
  const startsAt = Date.now() - (testUser.accountType === "expired" ? 400 : 100) * DAY_MS;
  return [createSubscription({ id: testUser.memberId * 10, group, plan, isRecurring: true, startsAt })];
}

/** Subscriptions by email address, so that users can receive a gift before they register. */
export class Subscriptions {
  private subscriptionsByEmail = new Map<string, SubscriptionRecord[]>();
  private subscriptionsByPaymentId = new Map<string, SubscriptionRecord>();
  private lastId = 900_000;

  get(email: string) {
    const key = email.toLowerCase();
    const list = this.subscriptionsByEmail.get(key) ?? createInitialSubscriptions(key);
    this.subscriptionsByEmail.set(key, list);
    return list;
  }

  findByPayment = (paymentId: string) => this.subscriptionsByPaymentId.get(paymentId);

  /** Adds a subscription that starts when the user's current subscription ends. */
  add(paymentId: string, email: string, details: Omit<SubscriptionDetails, "id" | "startsAt">) {
    const list = this.get(email);
    const currentSubscriptions = list.filter(({ active, status }) => active || status === "pending");
    const startsAt = Math.max(Date.now(), ...currentSubscriptions.map(({ end_timestamp: end }) => Date.parse(end)));
    const subscription: SubscriptionRecord = {
      ...createSubscription({ ...details, id: ++this.lastId, startsAt }),
      listedFromTime: Date.now() + PURCHASE_PROCESSING_MS,
    };
    list.push(subscription);
    this.subscriptionsByPaymentId.set(paymentId, subscription);
    return subscription;
  }
}

const toResponseData = ({ listedFromTime: _, ...subscription }: SubscriptionRecord) => subscription;

const fieldErrorResponse = (status: number, message: string, field = "subscriber") =>
  Response.json({ message: { [field]: message } }, { status });

function createRoutes({ accounts, charges, contributions, settings, subscriptions }: SandboxState) {
  const requireApiKey = (handler: (request: ServiceRequest) => Response) => (request: ServiceRequest) =>
    request.query.key === apiKey ? handler(request) : errorResponse(401, "Unknown key");
  const requireMember = (handler: (request: ServiceRequest, user: UserIdentity) => Response) =>
    requireApiKey((request) => {
      const user = accounts.verifyIntegrationToken(request.query.accesstype_jwt ?? "");
      return user ? handler(request, user) : errorResponse(401, "Unknown member");
    });

  /** Parses the request for a purchase: the plan and, if it is a gift, the recipient. */
  function parseOrder({ body }: ServiceRequest) {
    const { plan_id: planId, payment_provider: provider, subscription_gift: subscriptionGift } = toPlainObject(body);
    const group = getPlanGroup(planId);
    const plan = group?.subscription_plans?.find(({ id }) => id === planId);
    if (!group || !plan?.payment_providers?.some((name) => name === provider))
      throw fieldErrorResponse(422, "This plan is no longer available");
    const giftDetails = planId === Number(planIds.gift) ? toPlainObject(subscriptionGift) : null;
    const recipient = toText(giftDetails?.email);
    if (giftDetails && !recipient.includes("@"))
      throw fieldErrorResponse(422, "Please enter the recipient's email address", "subscription_gift");
    return { group, plan, provider: toText(provider), giftDetails, recipient };
  }

  return {
    "GET /api/v1/subscription_groups.json": requireApiKey(() =>
      Response.json({ subscription_groups: Object.values(planGroups) }),
    ),
    "GET /api/v1/campaigns.json": requireApiKey(() => {
      const campaignsJson = JSON.stringify({ subscription_groups: contributions.getCampaigns() });
      return new Response(toSandboxUrls(campaignsJson, settings), { headers: { "content-type": "application/json" } });
    }),

    "GET /api/access/v1/members/me/subscriptions": requireMember((_, { email }) => {
      const list = subscriptions.get(email).filter(({ listedFromTime }) => listedFromTime <= Date.now());
      return Response.json({ subscriptions: list.map(toResponseData) });
    }),

    "POST /api/access/v1/members/me/subscriptions/preview": requireMember((request, { email }) => {
      const { group, plan, provider } = parseOrder(request);
      const existingPayment = charges.findPayment(toText(toPlainObject(request.body).payment_id));
      const isInDollars = provider === "paypal";
      const payment =
        existingPayment?.userEmail === email && existingPayment.provider === provider
          ? existingPayment
          : charges.requestPayment({
              provider,
              description: `${group.name}: ${plan.title}`,
              cents: isInDollars ? Math.round(plan.price_cents / RUPEES_PER_DOLLAR) : plan.price_cents,
              currency: isInDollars ? "USD" : plan.price_currency,
              userEmail: email,
            });
      return Response.json({
        price_cents: payment.cents,
        price_currency: payment.currency,
        payment: { id: payment.id, client_secret: `${payment.id}_secret` },
      });
    }),

    "POST /api/access/v1/members/me/subscriptions": requireMember((request, user) => {
      const paymentId = toText(toPlainObject(request.body).payment_id);
      const payment = charges.findPayment(paymentId);
      if (payment?.userEmail !== user.email) return fieldErrorResponse(404, "There is no such payment");
      const existingSubscription = subscriptions.findByPayment(paymentId);
      if (existingSubscription) return Response.json({ subscription: toResponseData(existingSubscription) });
      const charge = charges.findCharge(paymentId);
      if (!charge) return fieldErrorResponse(402, "We haven't received this payment yet");

      const { group, plan, provider, giftDetails, recipient } = parseOrder(request);
      const isOneTime = giftDetails || plan.id === Number(planIds.student) || group.subscription_type === "campaign";
      const subscription = subscriptions.add(paymentId, giftDetails ? recipient : user.email, {
        group,
        plan,
        isRecurring: !isOneTime && provider !== "razorpay",
        gifter: giftDetails && { name: toText(giftDetails.sender_name), email: user.email },
      });
      if (group.subscription_type === "campaign") contributions.add(group.id, plan.price_cents);
      charge.isFulfilled = true;
      return Response.json({ subscription: toResponseData(subscription) });
    }),

    "PUT /api/access/v1/members/me/subscriptions/:id/cancel": requireMember(({ params }, { email }) => {
      const subscription = subscriptions.get(email).find(({ id }) => String(id) === params.id);
      if (subscription?.plan_occurrence !== "Recurring" || subscription.status === "cancelled")
        return fieldErrorResponse(404, "This subscription has already been cancelled");
      subscription.status = "cancelled";
      return Response.json({ subscription: toResponseData(subscription) });
    }),
  };
}

/** The service that imitates the subscription platform: plans, purchases and the subscriptions of each user. */
export const subscriptionsService: Service = {
  name: "subscriptions",
  createSettings: (origin) => ({ ACCESS_TYPE_BASE_URL: origin, ACCESS_TYPE_KEY_ID: apiKey }),
  createRoutes,
  scenarios: [
    {
      name: "Locked story",
      accountType: "free",
      prepare: ({ settings }) => `${settings.BASE_URL}/story-detail?story_id=eleven-minute-bill`,
    },
  ],
};
