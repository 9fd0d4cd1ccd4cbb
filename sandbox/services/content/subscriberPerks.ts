import { createDecipheriv, pbkdf2Sync, randomUUID } from "node:crypto";

import { sponsorshipPriceIds } from "../../../data/config/outlet";
import { StudentSubscriptionPlans } from "../../../data/config/studentSponsorship";
import type { SandboxState } from "../../sandboxState";
import { redirectToApp } from "../../server/externalPage";
import { errorResponse } from "../../server/responses";
import { toPlainObject, toText, toInteger, type ServiceRequest, type Service } from "../../server/service";

/** The app encrypts the user's Discord id and email address with this passphrase. */
export const discordPassphrase = "sample-community-passphrase";
/** Ids of the subscription groups that include private podcast feeds. */
const groupIdsWithFeeds: readonly unknown[] = [113, 805];

/** Decrypts a message from the app. It consists of salt, nonce, ciphertext and authentication tag. */
function decryptMessage(encrypted: string) {
  const bytes = Buffer.from(encrypted, "base64");
  const key = pbkdf2Sync(discordPassphrase, bytes.subarray(0, 16), 10_000, 32, "sha256");
  const decipher = createDecipheriv("aes-256-gcm", key, bytes.subarray(16, 28)).setAuthTag(bytes.subarray(-16));
  return toPlainObject(
    JSON.parse(decipher.update(bytes.subarray(28, -16), undefined, "utf8") + decipher.final("utf8")),
  );
}

const sponsorshipPrices = (["oneTime", "recurring"] as const).flatMap((kind) =>
  ([6, 12] as const).map((months) => ({
    id: sponsorshipPriceIds[kind][months],
    rupees: StudentSubscriptionPlans[kind][months].amount,
  })),
);

/** Discord accounts, private podcast feeds, purchase details, and the checkout for student sponsorships. */
export const subscriberPerks: Service["createRoutes"] = (state: SandboxState) => {
  const { accounts, charges, subscriptions, purchases, settings } = state;
  /** Discord ids by email address. */
  const discordIds = new Map<string, string>();
  const requireAccount = (request: ServiceRequest) => {
    const account = accounts.findBySession(request);
    if (!account) throw errorResponse(401, "Not logged in");
    return account;
  };

  return {
    "GET /getDiscordId/:who": (request) => {
      const { email } = requireAccount(request);
      const { who: requestedUser = "" } = request.params;
      return requestedUser === email || requestedUser === discordIds.get(email)
        ? Response.json({ discordId: discordIds.get(email) ?? "" })
        : errorResponse(403, "This account belongs to another user");
    },
    "POST /discord/link": (request) => {
      const { email } = requireAccount(request);
      try {
        const { discordId, email: encryptedEmail } = decryptMessage(toText(toPlainObject(request.body).enc));
        if (encryptedEmail !== email || !toText(discordId))
          return errorResponse(403, "This account belongs to another user");
        discordIds.set(email, toText(discordId));
        return Response.json({ message: "Linked" });
      } catch {
        return errorResponse(400, "The message can't be decrypted");
      }
    },

    "GET /podcast-rss/getToken/:subscriber/:group/:end/:show": (request) => {
      const { subscriber, show } = request.params;
      const subscription = subscriptions
        .get(requireAccount(request).email)
        .find((subscription) => subscription.subscriber_id === subscriber);
      if (!subscription?.active || !groupIdsWithFeeds.includes(subscription.subscription_group_id))
        return errorResponse(403, "This subscription has no feeds");
      return Response.json({ url: `${settings.BASE_URL}/feeds/${show}.xml?token=${randomUUID()}` });
    },

    "POST /log/mobile/subscriptions": ({ body }) => {
      purchases.subscriptionPurchases.push(toPlainObject(toPlainObject(body).data));
      return Response.json({ data: {}, message: "Saved" });
    },
    "PATCH /log/subscriptions": ({ body }) => {
      purchases.subscriptionPurchases.push(toPlainObject(toPlainObject(body).data));
      return Response.json({ data: {}, message: "Saved" });
    },

    "GET /student-subscription/checkout": ({ query }) => {
      const price = sponsorshipPrices.find(({ id }) => id === query.price);
      const studentCount = toInteger(query.quantity, 0);
      if (!price || !studentCount || !query.redirect_uri)
        return errorResponse(400, "price, quantity and redirect_uri are required");
      const payment = charges.requestPayment({
        provider: "stripe",
        description: `Subscriptions for ${studentCount} students`,
        cents: price.rupees * studentCount * 100,
        currency: "INR",
        userEmail: "",
      });
      const getReturnUrl = (outcome: string) =>
        `${settings.BASE_URL}/student-subscription/checkout/end?${new URLSearchParams({ ...query, sc_checkout: outcome })}`;
      const checkoutQuery = new URLSearchParams({
        payment: payment.id,
        success_url: getReturnUrl("success"),
        cancel_url: getReturnUrl("cancel"),
      });
      return new Response(null, {
        status: 302,
        headers: { location: `${settings.PAYMENT_GATEWAYS_BASE_URL}/stripe?${checkoutQuery}` },
      });
    },
    "GET /student-subscription/checkout/end": ({ query }) =>
      redirectToApp(query, { sc_checkout: query.sc_checkout ?? "cancel" }),
  };
};
