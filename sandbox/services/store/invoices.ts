import { formatPrice } from "../../../data/utilities/formatPrice";
import type { SandboxState } from "../../sandboxState";
import { externalPage, escapeHtml } from "../../server/externalPage";
import { toText, type ServiceRequest } from "../../server/service";

const formatRupees = (amount: number) => formatPrice(Math.round(amount * 100), "INR");

const renderItems = (items: readonly { title: string; quantity: number; price: number }[]) =>
  `<p>${items.map(({ title, quantity }) => `${quantity} × ${escapeHtml(title)}`).join("<br>")}</p>`;

const renderField = (name: string, label: string, type = "text") =>
  `<input name="${name}" type="${type}" placeholder="${label}" aria-label="${label}" required>`;

/** Pages of the shop's website: the invoice on which users pay for a draft order, and the status of an order. */
export function createInvoiceRoutes({ purchases, charges }: SandboxState) {
  function getDraftWithTotal(invoiceToken: string | undefined) {
    const draft = purchases.drafts.find((draftOrder) => draftOrder.token === invoiceToken);
    if (!draft) throw new Response("There is no such invoice\n", { status: 404 });
    return { draft, total: draft.items.reduce((sum, { price, quantity }) => sum + price * quantity, 0) };
  }
  const renderThankYouPage = externalPage.bind(
    null,
    "Thank you",
    "<h1>Thank you</h1><p>Your order is paid. You can close this page.</p>",
  );

  function renderInvoice(invoiceToken: string | undefined, errorMessage = "") {
    const { draft, total: totalRupees } = getDraftWithTotal(invoiceToken);
    if (draft.status === "completed") return renderThankYouPage();
    return externalPage(
      "Invoice",
      `<h1>Complete your purchase</h1>${renderItems(draft.items)}<strong>${formatRupees(totalRupees)}</strong>
${errorMessage && `<p role="alert">${errorMessage}</p>`}
<form method="post">${renderField("email", "Email", "email")}${renderField("name", "Full name")}${renderField("address", "Address")}${renderField("pincode", "PIN code")}
<button name="answer" value="pay">Pay now</button><button name="answer" value="decline" formnovalidate>Decline the card</button></form>
<p>This test page stands in for the store’s own. You won’t be charged.</p>`,
    );
  }

  return {
    "GET /invoices/:token": ({ params }: ServiceRequest) => renderInvoice(params.token),

    "POST /invoices/:token": ({ params, body }: ServiceRequest) => {
      const { draft, total: totalRupees } = getDraftWithTotal(params.token);
      const form = new URLSearchParams(toText(body));
      if (draft.status === "completed") return renderThankYouPage();
      if (form.get("answer") !== "pay") return renderInvoice(params.token, "Your card was declined. Try another one.");
      const email = form.get("email") ?? "";
      const payment = charges.requestPayment({
        provider: "store",
        description: draft.items.map(({ title }) => title).join(", "),
        cents: totalRupees * 100,
        currency: "INR",
        userEmail: email,
      });
      charges.capture(payment);
      const charge = charges.findCharge(payment.id);
      if (charge) charge.isFulfilled = true;
      draft.status = "completed";
      purchases.addOrder(email, draft.items);
      return renderThankYouPage();
    },

    "GET /orders/:token": ({ params }: ServiceRequest) => {
      const order = purchases.orders.find(({ token }) => token === params.token);
      if (!order) return new Response("There is no such order\n", { status: 404 });
      const statusText = order.cancelled_at
        ? "was cancelled"
        : order.fulfillment_status === "fulfilled"
          ? "has arrived"
          : "is on its way";
      return externalPage(
        `Order ${order.name}`,
        `<h1>Order ${order.name}</h1><p>It ${statusText}.</p><strong>₹${order.total_price}</strong>`,
      );
    },
  };
}
