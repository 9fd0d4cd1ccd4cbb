import { renewCampaigns } from "../../../data/campaigns/renewCampaigns";
import { askSubscriptions } from "../../../data/session/subscriptions";
import { reportProblem } from "../../../data/reportProblem";
import { followUps } from "./followUp";
import { handedOver } from "./handedOver";
import { keptPurchases } from "./keptPurchases";
import { purchaseNews, type Finished } from "./news";
import type { Purchase } from "./Purchase";

const { finished } = purchaseNews;

const find = (id: string) => finished.get().find(({ purchase }) => purchase.id === id);

function change(id: string, changes: Partial<Finished>) {
  finished.set((all) => all.map((each) => (each.purchase.id === id ? { ...each, ...changes } : each)));
}

/** Writes down how far it has come. Once nothing is left the device forgets it. */
function keep(purchase: Purchase) {
  change(purchase.id, { purchase });
  const isOver = purchase.isThanked && (purchase.isFollowedUp || !followUps[purchase.kind]);
  (isOver ? keptPurchases.forget(purchase.id) : keptPurchases.keep(purchase)).catch(reportProblem);
}

const drop = (id: string) => finished.set((all) => all.filter(({ purchase }) => purchase.id !== id));

/** What nobody looks at any more is let go of once it rests. */
function rest(id: string, changes: Pick<Finished, "followUp" | "message">) {
  if (find(id)?.isClosed) drop(id);
  else change(id, changes);
}

async function followUp(id: string) {
  const { purchase } = find(id) ?? {};
  const step = purchase && !purchase.isFollowedUp && followUps[purchase.kind];
  if (step) {
    change(id, { followUp: "running", message: undefined });
    const { isDone, message } = await step(purchase);
    if (isDone) await keptPurchases.update(id, { isFollowedUp: true }).catch(reportProblem); // at the next login, too
    const now = find(id)?.purchase;
    if (!now) return; // the reader has left
    if (!isDone) return rest(id, { followUp: "failed", message });
    keep({ ...now, isFollowedUp: true });
  }
  rest(id, { followUp: "done" });
  // Both may write the reader's record, one after the other.
  if (purchase && purchase.kind !== "gift")
    void askSubscriptions({ isPolling: true, waitForId: purchase.subscription?.id });
}

/** What comes after an order: the letter or the student's id, the thanks, and the wait for the reader's list. */
export const finishing = {
  has: (id: string) => Boolean(find(id)),

  begin(purchase: Purchase) {
    if (find(purchase.id)) return;
    finished.set((all) => [...all, { purchase, followUp: "running", isClosed: purchase.isThanked }]);
    keep(purchase);
    void followUp(purchase.id);
    if (purchase.kind === "campaign") void renewCampaigns();
  },

  /** Repeats only what has failed. */
  tryAgain: (id: string) => void (find(id)?.followUp === "failed" && followUp(id)),

  /** The reader needs to see no more of it, whenever the app ends. */
  thanked(id: string) {
    const purchase = find(id)?.purchase;
    if (purchase && !purchase.isThanked) keep({ ...purchase, isThanked: true });
  },

  /** The thanks are closed. What has failed is tried again later. */
  close(id: string) {
    if (!find(id)) return;
    finishing.thanked(id);
    handedOver.clear();
    if (find(id)?.followUp === "running") change(id, { isClosed: true });
    else drop(id);
  },
};
