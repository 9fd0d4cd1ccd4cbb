import { refetchCampaigns } from "../../../data/campaigns/refetchCampaigns";
import { reportProblem } from "../../../data/reportProblem";
import { fetchSubscriptions } from "../../../data/session/subscriptions";
import type { Purchase } from "./Purchase";
import { checkoutInput } from "./checkoutInput";
import { followUpRequests } from "./followUpRequests";
import { purchaseResults, type FinishedPurchase } from "./purchaseResults";
import { savedPurchases } from "./savedPurchases";

const { finished: finishedPurchases } = purchaseResults;

const findFinishedPurchase = (id: string) => finishedPurchases.get().find(({ purchase }) => purchase.id === id);

function updateFinishedPurchase(id: string, changes: Partial<FinishedPurchase>) {
  finishedPurchases.set((all) =>
    all.map((finishedPurchase) =>
      finishedPurchase.purchase.id === id ? { ...finishedPurchase, ...changes } : finishedPurchase,
    ),
  );
}

/** Saves a purchase's progress, or removes it from the device when it is completed. */
function savePurchase(purchase: Purchase) {
  updateFinishedPurchase(purchase.id, { purchase });
  const isCompleted = purchase.isThanked && (purchase.isFollowedUp || !followUpRequests[purchase.kind]);
  (isCompleted ? savedPurchases.remove(purchase.id) : savedPurchases.save(purchase)).catch(reportProblem);
}

const removeFinishedPurchase = (id: string) =>
  finishedPurchases.set((all) => all.filter(({ purchase }) => purchase.id !== id));

/**
 * Shows on the thank-you page whether the follow-up request (for the gift email or student ID) has succeeded. If the
 * user has already closed that page, removes the purchase from `finishedPurchases` instead.
 */
function saveFollowUpResult(id: string, changes: Pick<FinishedPurchase, "followUpStatus" | "message">) {
  if (findFinishedPurchase(id)?.isClosed) removeFinishedPurchase(id);
  else updateFinishedPurchase(id, changes);
}

/**
 * Sends the follow-up request of a finished purchase: the email to the recipient of a gift, or the request that saves a
 * student's ID. Other purchases have none. Then updates the list of subscriptions.
 */
async function processFollowUpRequest(id: string) {
  const { purchase } = findFinishedPurchase(id) ?? {};
  const sendFollowUpRequest = purchase && !purchase.isFollowedUp && followUpRequests[purchase.kind];
  if (sendFollowUpRequest) {
    updateFinishedPurchase(id, { followUpStatus: "running", message: undefined });
    const { isDone, message } = await sendFollowUpRequest(purchase);
    if (isDone) await savedPurchases.update(id, { isFollowedUp: true }).catch(reportProblem); // saved even after a logout, so that the next login doesn't send the request again
    const updatedPurchase = findFinishedPurchase(id)?.purchase;
    if (!updatedPurchase) return; // the user has logged out
    if (!isDone) return saveFollowUpResult(id, { followUpStatus: "failed", message });
    savePurchase({ ...updatedPurchase, isFollowedUp: true });
  }
  saveFollowUpResult(id, { followUpStatus: "done" });
  // Wait until the student ID is saved: `fetchSubscriptions` also updates the user's profile in the profile backend.
  if (purchase && purchase.kind !== "gift")
    void fetchSubscriptions({ isPolling: true, waitForId: purchase.subscription?.id });
}

/**
 * Handles everything after an order: the gift email or student ID, the thank-you page, and the updated list of
 * subscriptions.
 */
export const postPurchaseFlow = {
  has: (id: string) => Boolean(findFinishedPurchase(id)),

  start(purchase: Purchase) {
    if (findFinishedPurchase(purchase.id)) return;
    finishedPurchases.set((all) => [...all, { purchase, followUpStatus: "running", isClosed: purchase.isThanked }]);
    savePurchase(purchase);
    void processFollowUpRequest(purchase.id);
    if (purchase.kind === "campaign") void refetchCampaigns();
  },

  /** Tries again to send the gift email or save the student ID, if that has failed. */
  retry: (id: string) => void (findFinishedPurchase(id)?.followUpStatus === "failed" && processFollowUpRequest(id)),

  /** Prevents the thank-you page from opening again after a restart. */
  markThanked(id: string) {
    const purchase = findFinishedPurchase(id)?.purchase;
    if (purchase && !purchase.isThanked) savePurchase({ ...purchase, isThanked: true });
  },

  /**
   * Call when the thank-you page closes. If the gift email couldn't be sent or the student ID couldn't be saved, the
   * next call of `resumePurchases` tries again, for example after a restart.
   */
  close(id: string) {
    if (!findFinishedPurchase(id)) return;
    postPurchaseFlow.markThanked(id);
    checkoutInput.clear();
    if (findFinishedPurchase(id)?.followUpStatus === "running") updateFinishedPurchase(id, { isClosed: true });
    else removeFinishedPurchase(id);
  },
};
