import { waitForDelayOrForeground } from "../../../platform/device/appForeground";
import { PAYMENT_WAIT_MS } from "./Purchase";

/** ID of the latest polling loop; older loops stop. */
let latestPollId = 0;

/**
 * Calls `shouldKeepPolling` repeatedly, until it resolves to false. This function checks the user's purchases, and
 * resolves to true if a payment may still arrive. The delays between the calls grow. When the app returns to the
 * foreground, the next call follows immediately.
 */
export async function pollUnfinishedPurchases(shouldKeepPolling: () => Promise<boolean>) {
  const pollId = ++latestPollId;
  for (let delayMs = 5000; delayMs < PAYMENT_WAIT_MS; delayMs *= 2) {
    await waitForDelayOrForeground(delayMs);
    if (pollId !== latestPollId || !(await shouldKeepPolling())) return;
  }
}

export const stopPolling = () => void latestPollId++;
