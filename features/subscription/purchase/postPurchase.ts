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

/** Writes down how far it has come. Once nothing is left the device forgets it. */
function savePurchase(purchase: Purchase) {
  change(purchase.id, { purchase });
  const isOver = purchase.isThanked && (purchase.isFollowedUp || !followUps[purchase.kind]);
  (isOver ? savedPurchases.remove(purchase.id) : savedPurchases.save(purchase)).catch(reportProblem);
}

const removeFinished = (id: string) => finished.set((all) => all.filter(({ purchase }) => purchase.id !== id));

/** What nobody looks at any more is let go of once it rests. */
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
    if (isDone) await savedPurchases.update(id, { isFollowedUp: true }).catch(reportProblem); // at the next login, too
    const now = find(id)?.purchase;
    if (!now) return; // the reader has left
    if (!isDone) return endFollowUp(id, { followUp: "failed", message });
    savePurchase({ ...now, isFollowedUp: true });
  }
  endFollowUp(id, { followUp: "done" });
  // Both may write the reader's record, one after the other.
  if (purchase && purchase.kind !== "gift")
    void fetchSubscriptions({ isPolling: true, waitForId: purchase.subscription?.id });
}

/** What comes after an order: the letter or the student's id, the thanks, and the wait for the reader's list. */
export const postPurchase = {
  has: (id: string) => Boolean(find(id)),

  start(purchase: Purchase) {
    if (find(purchase.id)) return;
    finished.set((all) => [...all, { purchase, followUp: "running", isClosed: purchase.isThanked }]);
    savePurchase(purchase);
    void followUp(purchase.id);
    if (purchase.kind === "campaign") void refetchCampaigns();
  },

  /** Repeats only what has failed. */
  retry: (id: string) => void (find(id)?.followUp === "failed" && followUp(id)),

  /** The reader needs to see no more of it, whenever the app ends. */
  markThanked(id: string) {
    const purchase = find(id)?.purchase;
    if (purchase && !purchase.isThanked) savePurchase({ ...purchase, isThanked: true });
  },

  /** The thanks are closed. What has failed is tried again later. */
  close(id: string) {
    if (!find(id)) return;
    postPurchase.markThanked(id);
    checkoutInput.clear();
    if (find(id)?.followUp === "running") change(id, { isClosed: true });
    else removeFinished(id);
  },
};
