import { waitForDelayOrForeground } from "../../../platform/device/appForeground";
import { PAYMENT_WAIT_MS } from "./Purchase";

/** ID of the latest polling loop; older loops stop. */
let latestPollId = 0;

/**
 * Calls `checkPurchases` repeatedly, with growing delays, and immediately when the app returns to the foreground. Stops
 * when `checkPurchases` resolves to false, which means that no payment is likely to arrive soon.
 */
export async function pollUnfinishedPurchases(checkPurchases: () => Promise<boolean>) {
  const pollId = ++latestPollId;
  for (let delayMs = 5000; delayMs < PAYMENT_WAIT_MS; delayMs *= 2) {
    await waitForDelayOrForeground(delayMs);
    if (pollId !== latestPollId || !(await checkPurchases())) return;
  }
}

export const stopPolling = () => void latestPollId++;
