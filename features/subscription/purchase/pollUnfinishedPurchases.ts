import { waitForDelayOrForeground } from "../../../platform/device/appForeground";
import { PAYMENT_WAIT_MS } from "./Purchase";

/** ID of the latest polling loop; older loops stop. */
let latestPollId = 0;

/**
 * Checks unfinished payments with growing delays, and immediately when the app returns to the foreground. Stops when
 * `check` resolves to false.
 */
export async function pollUnfinishedPurchases(check: () => Promise<boolean>) {
  const pollId = ++latestPollId;
  for (let delayMs = 5000; delayMs < PAYMENT_WAIT_MS; delayMs *= 2) {
    await waitForDelayOrForeground(delayMs);
    if (pollId !== latestPollId || !(await check())) return;
  }
}

export const stopPolling = () => void latestPollId++;
