import { refetchCampaigns } from "../../../data/campaigns/refetchCampaigns";
import { reportProblem } from "../../../data/reportProblem";
import { fetchSubscriptions } from "../../../data/session/subscriptions";
import type { Purchase } from "./Purchase";
import { checkoutInput } from "./checkoutInput";
import { followUps } from "./followUp";
import { purchaseResults, type FinishedPurchase } from "./purchaseResults";
import { savedPurchases } from "./savedPurchases";

const { finished } = purchaseResults;

const find = (id: string) => finished.get().find(({ purchase }) => purchase.id === id);

function change(id: string, changes: Partial<FinishedPurchase>) {
  finished.set((all) => all.map((each) => (each.purchase.id === id ? { ...each, ...changes } : each)));
}

/** Saves a purchase's progress, or removes it from the device when it is completed. */
function savePurchase(purchase: Purchase) {
  change(purchase.id, { purchase });
  const isOver = purchase.isThanked && (purchase.isFollowedUp || !followUps[purchase.kind]);
  (isOver ? savedPurchases.remove(purchase.id) : savedPurchases.save(purchase)).catch(reportProblem);
}

const removeFinished = (id: string) => finished.set((all) => all.filter(({ purchase }) => purchase.id !== id));

/** Drops a purchase whose thank-you page is closed, once its follow-up has ended. */
function endFollowUp(id: string, changes: Pick<FinishedPurchase, "followUp" | "message">) {
  if (find(id)?.isClosed) removeFinished(id);
  else change(id, changes);
}

async function followUp(id: string) {
  const { purchase } = find(id) ?? {};
  const step = purchase && !purchase.isFollowedUp && followUps[purchase.kind];
  if (step) {
    change(id, { followUp: "running", message: undefined });
    const { isDone, message } = await step(purchase);
    if (isDone) await savedPurchases.update(id, { isFollowedUp: true }).catch(reportProblem); // applies after the next login, too
    const latestPurchase = find(id)?.purchase;
    if (!latestPurchase) return; // the user has logged out
    if (!isDone) return endFollowUp(id, { followUp: "failed", message });
    savePurchase({ ...latestPurchase, isFollowedUp: true });
  }
  endFollowUp(id, { followUp: "done" });
  // Wait for the follow-up, since both requests change the user's profile.
  if (purchase && purchase.kind !== "gift")
    void fetchSubscriptions({ isPolling: true, waitForId: purchase.subscription?.id });
}

/**
 * Handles everything after an order: the gift email or student ID, the thank-you page, and the updated list of
 * subscriptions.
 */
export const postPurchase = {
  has: (id: string) => Boolean(find(id)),

  start(purchase: Purchase) {
    if (find(purchase.id)) return;
    finished.set((all) => [...all, { purchase, followUp: "running", isClosed: purchase.isThanked }]);
    savePurchase(purchase);
    void followUp(purchase.id);
    if (purchase.kind === "campaign") void refetchCampaigns();
  },

  /** Retries a failed follow-up. */
  retry: (id: string) => void (find(id)?.followUp === "failed" && followUp(id)),

  /** Prevents the thank-you page from opening again after a restart. */
  markThanked(id: string) {
    const purchase = find(id)?.purchase;
    if (purchase && !purchase.isThanked) savePurchase({ ...purchase, isThanked: true });
  },

  /** Call when the thank-you page closes. A failed follow-up is retried later. */
  close(id: string) {
    if (!find(id)) return;
    postPurchase.markThanked(id);
    checkoutInput.clear();
    if (find(id)?.followUp === "running") change(id, { isClosed: true });
    else removeFinished(id);
  },
};
