import { refetchCampaigns } from "../../../data/campaigns/refetchCampaigns";
import { reportProblem } from "../../../data/reportProblem";
import { fetchSubscriptions } from "../../../data/session/subscriptions";
import type { Purchase } from "./Purchase";
import { checkoutInput } from "./checkoutInput";
import { followUpRequests } from "./followUpRequests";
import { purchaseResults, type SuccessfulPurchase } from "./purchaseResults";
import { savedPurchases } from "./savedPurchases";

const { successful: successfulPurchases } = purchaseResults;

const findSuccessfulPurchase = (purchaseId: string) =>
  successfulPurchases.get().find(({ purchase }) => purchase.id === purchaseId);

function updateSuccessfulPurchase(purchaseId: string, changes: Partial<SuccessfulPurchase>) {
  successfulPurchases.set((purchases) =>
    purchases.map((entry) => (entry.purchase.id === purchaseId ? { ...entry, ...changes } : entry)),
  );
}

/** Saves a purchase on the device, or removes it there if nothing is left to do for it. */
function saveOrRemovePurchase(purchase: Purchase) {
  updateSuccessfulPurchase(purchase.id, { purchase });
  const isNothingLeftToDo = purchase.isThanked && (purchase.isFollowedUp || !followUpRequests[purchase.kind]);
  (isNothingLeftToDo ? savedPurchases.remove(purchase.id) : savedPurchases.save(purchase)).catch(reportProblem);
}

const removeSuccessfulPurchase = (purchaseId: string) =>
  successfulPurchases.set((purchases) => purchases.filter(({ purchase }) => purchase.id !== purchaseId));

/**
 * Shows on the thank-you page whether the follow-up request (for the gift email or student ID) has succeeded. If the
 * user has already closed that page, removes the purchase from `successfulPurchases` instead.
 */
function handleFollowUpResult(purchaseId: string, changes: Pick<SuccessfulPurchase, "followUpStatus" | "message">) {
  if (findSuccessfulPurchase(purchaseId)?.isThankYouPageClosed) removeSuccessfulPurchase(purchaseId);
  else updateSuccessfulPurchase(purchaseId, changes);
}

/**
 * Sends the request that a purchase needs after the order: it emails the recipient of a gift, or saves a student's ID.
 * Other purchases need none. Then fetches the user's subscriptions again, except after a gift.
 */
async function sendFollowUpRequest(purchaseId: string) {
  const { purchase } = findSuccessfulPurchase(purchaseId) ?? {};
  const sendRequest = purchase && !purchase.isFollowedUp && followUpRequests[purchase.kind];
  if (sendRequest) {
    updateSuccessfulPurchase(purchaseId, { followUpStatus: "running", message: undefined });
    const { isDone, message } = await sendRequest(purchase);
    if (isDone) await savedPurchases.update(purchaseId, { isFollowedUp: true }).catch(reportProblem); // saved even after a logout, so that the next login doesn't send the request again
    const purchaseAfterRequest = findSuccessfulPurchase(purchaseId)?.purchase;
    if (!purchaseAfterRequest) return; // the user has logged out
    if (!isDone) return handleFollowUpResult(purchaseId, { followUpStatus: "failed", message });
    saveOrRemovePurchase({ ...purchaseAfterRequest, isFollowedUp: true });
  }
  handleFollowUpResult(purchaseId, { followUpStatus: "done" });
  // Don't fetch earlier: `fetchSubscriptions` also updates the user's profile. This update and the request that saves
  // the student ID would cancel each other.
  if (purchase && purchase.kind !== "gift")
    void fetchSubscriptions({ isPolling: true, waitForId: purchase.subscription?.id });
}

/**
 * Does what is left after an order: emails the recipient of a gift or saves a student's ID, keeps the purchase for the
 * thank-you page, and updates the list of the user's subscriptions.
 */
export const postPurchaseFlow = {
  has: (purchaseId: string) => Boolean(findSuccessfulPurchase(purchaseId)),

  start(purchase: Purchase) {
    if (findSuccessfulPurchase(purchase.id)) return;
    successfulPurchases.set((purchases) => [
      ...purchases,
      { purchase, followUpStatus: "running", isThankYouPageClosed: purchase.isThanked },
    ]);
    saveOrRemovePurchase(purchase);
    void sendFollowUpRequest(purchase.id);
    if (purchase.kind === "campaign") void refetchCampaigns();
  },

  /** If the gift email couldn't be sent, or the student ID couldn't be saved, tries again. */
  retry: (purchaseId: string) =>
    void (findSuccessfulPurchase(purchaseId)?.followUpStatus === "failed" && sendFollowUpRequest(purchaseId)),

  /** Prevents the thank-you page from opening again after a restart. */
  markThanked(purchaseId: string) {
    const purchase = findSuccessfulPurchase(purchaseId)?.purchase;
    if (purchase && !purchase.isThanked) saveOrRemovePurchase({ ...purchase, isThanked: true });
  },

  /**
   * Call when the thank-you page closes. If the gift email couldn't be sent, or the student ID couldn't be saved, the
   * app tries again when it next returns to the foreground or starts.
   */
  close(purchaseId: string) {
    if (!findSuccessfulPurchase(purchaseId)) return;
    postPurchaseFlow.markThanked(purchaseId);
    checkoutInput.clear();
    if (findSuccessfulPurchase(purchaseId)?.followUpStatus === "running")
      updateSuccessfulPurchase(purchaseId, { isThankYouPageClosed: true });
    else removeSuccessfulPurchase(purchaseId);
  },
};
