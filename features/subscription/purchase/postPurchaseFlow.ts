import { refetchCampaigns } from "../../../data/campaigns/refetchCampaigns";
import { reportProblem } from "../../../data/reportProblem";
import { fetchSubscriptions } from "../../../data/session/subscriptions";
import type { Purchase } from "./Purchase";
import { checkoutInput } from "./checkoutInput";
import { followUps } from "./followUp";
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
  const isCompleted = purchase.isThanked && (purchase.isFollowedUp || !followUps[purchase.kind]);
  (isCompleted ? savedPurchases.remove(purchase.id) : savedPurchases.save(purchase)).catch(reportProblem);
}

const removeFinishedPurchase = (id: string) =>
  finishedPurchases.set((all) => all.filter(({ purchase }) => purchase.id !== id));

/**
 * Saves whether the gift email or student ID request succeeded. If the thank-you page is already closed, removes the
 * finished purchase instead.
 */
function endFollowUp(id: string, changes: Pick<FinishedPurchase, "followUp" | "message">) {
  if (findFinishedPurchase(id)?.isClosed) removeFinishedPurchase(id);
  else updateFinishedPurchase(id, changes);
}

async function runFollowUp(id: string) {
  const { purchase } = findFinishedPurchase(id) ?? {};
  const sendFollowUp = purchase && !purchase.isFollowedUp && followUps[purchase.kind];
  if (sendFollowUp) {
    updateFinishedPurchase(id, { followUp: "running", message: undefined });
    const { isDone, message } = await sendFollowUp(purchase);
    if (isDone) await savedPurchases.update(id, { isFollowedUp: true }).catch(reportProblem); // saved even after a logout, so that the next login doesn't send the request again
    const updatedPurchase = findFinishedPurchase(id)?.purchase;
    if (!updatedPurchase) return; // the user has logged out
    if (!isDone) return endFollowUp(id, { followUp: "failed", message });
    savePurchase({ ...updatedPurchase, isFollowedUp: true });
  }
  endFollowUp(id, { followUp: "done" });
  // Only fetch the subscriptions after the student ID request, because both requests change the user's profile.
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
    finishedPurchases.set((all) => [...all, { purchase, followUp: "running", isClosed: purchase.isThanked }]);
    savePurchase(purchase);
    void runFollowUp(purchase.id);
    if (purchase.kind === "campaign") void refetchCampaigns();
  },

  /** Tries again to send the gift email or save the student ID, if that has failed. */
  retry: (id: string) => void (findFinishedPurchase(id)?.followUp === "failed" && runFollowUp(id)),

  /** Prevents the thank-you page from opening again after a restart. */
  markThanked(id: string) {
    const purchase = findFinishedPurchase(id)?.purchase;
    if (purchase && !purchase.isThanked) savePurchase({ ...purchase, isThanked: true });
  },

  /**
   * Call when the thank-you page closes. If the gift email or student ID request has failed, `resumePurchases` retries
   * it.
   */
  close(id: string) {
    if (!findFinishedPurchase(id)) return;
    postPurchaseFlow.markThanked(id);
    checkoutInput.clear();
    if (findFinishedPurchase(id)?.followUp === "running") updateFinishedPurchase(id, { isClosed: true });
    else removeFinishedPurchase(id);
  },
};
