import { formatPrice } from "../../../data/utilities/formatPrice";
import type { SandboxState } from "../../sandboxState";
import { externalPage, escapeHtml } from "../../server/externalPage";
import { toText, type Call } from "../../server/service";

const rupees = (amount: number) => formatPrice(Math.round(amount * 100), "INR");

const list = (items: readonly { title: string; quantity: number; price: number }[]) =>
  `<p>${items.map(({ title, quantity }) => `${quantity} × ${escapeHtml(title)}`).join("<br>")}</p>`;

const field = (name: string, label: string, type = "text") =>
  `<input name="${name}" type="${type}" placeholder="${label}" aria-label="${label}" required>`;

/** The pages of the store itself: where a draft order is paid, and what has become of an order. */
export function invoices({ purchases, charges }: SandboxState) {
  function getDraft(token: string | undefined) {
    const draft = purchases.drafts.find((each) => each.token === token);
    if (!draft) throw new Response("There is no such invoice\n", { status: 404 });
    return { draft, total: draft.items.reduce((sum, { price, quantity }) => sum + price * quantity, 0) };
  }
  const thanks = externalPage.bind(
    null,
    "Thank you",
    "<h1>Thank you</h1><p>Your order is paid. You can close this page.</p>",
  );

  function invoice(token: string | undefined, notice = "") {
    const { draft, total } = getDraft(token);
    if (draft.status === "completed") return thanks();
    return externalPage(
      "Invoice",
      `<h1>Complete your purchase</h1>${list(draft.items)}<strong>${rupees(total)}</strong>
${notice && `<p role="alert">${notice}</p>`}
<form method="post">${field("email", "Email", "email")}${field("name", "Full name")}${field("address", "Address")}${field("pincode", "PIN code")}
<button name="answer" value="pay">Pay now</button><button name="answer" value="decline" formnovalidate>Decline the card</button></form>
<p>This page plays the store’s own. No money moves.</p>`,
    );
  }

  return {
    "GET /invoices/:token": ({ params }: Call) => invoice(params.token),

    "POST /invoices/:token": ({ params, body }: Call) => {
      const { draft, total } = getDraft(params.token);
      const given = new URLSearchParams(toText(body));
      if (draft.status === "completed") return thanks();
      if (given.get("answer") !== "pay") return invoice(params.token, "Your card was declined. Try another one.");
      const email = given.get("email") ?? "";
      const payment = charges.requestPayment({
        provider: "store",
        description: draft.items.map(({ title }) => title).join(", "),
        cents: total * 100,
        currency: "INR",
        reader: email,
      });
      charges.capture(payment);
      const charge = charges.findCharge(payment.id);
      if (charge) charge.isFulfilled = true;
      draft.status = "completed";
      purchases.order(email, draft.items);
      return thanks();
    },

    "GET /orders/:token": ({ params }: Call) => {
      const order = purchases.orders.find(({ token }) => token === params.token);
      if (!order) return new Response("There is no such order\n", { status: 404 });
      const state = order.cancelled_at
        ? "was cancelled"
        : order.fulfillment_status === "fulfilled"
          ? "has arrived"
          : "is on its way";
      return externalPage(
        `Order ${order.name}`,
        `<h1>Order ${order.name}</h1><p>It ${state}.</p><strong>₹${order.total_price}</strong>`,
      );
    },
  };
}
