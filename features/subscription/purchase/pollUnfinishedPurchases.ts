import { waitForDelayOrForeground } from "../../../platform/device/appForeground";
import { PAYMENT_WAIT_MS } from "./Purchase";

/** ID of the latest polling loop; older loops stop. */
let latestPollId = 0;

/**
 * Polls for the payments of unfinished purchases. `checkPayments` resolves to true if another payment may still arrive,
 * and is then called again. The delays between the calls grow. When the app returns to the foreground, the next call
 * follows immediately.
 */
export async function pollUnfinishedPurchases(checkPayments: () => Promise<boolean>) {
  const pollId = ++latestPollId;
  for (let delayMs = 5000; delayMs < PAYMENT_WAIT_MS; delayMs *= 2) {
    await waitForDelayOrForeground(delayMs);
    if (pollId !== latestPollId || !(await checkPayments())) return;
  }
}

export const stopPolling = () => void latestPollId++;
