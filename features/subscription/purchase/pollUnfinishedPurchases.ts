import { delayOrForeground } from "../../../platform/device/appForeground";
import { PAYMENT_WAIT_MS } from "./Purchase";

/** Who began to look last goes on with it. */
let latestPollId = 0;

/** The reader would rather see their money arrive than wonder. Each pause is twice as long as the one before. */
export async function pollUnfinishedPurchases(check: () => Promise<boolean>) {
  const mine = ++latestPollId;
  for (let pause = 5000; pause < PAYMENT_WAIT_MS; pause *= 2) {
    await delayOrForeground(pause);
    if (mine !== latestPollId || !(await check())) return;
  }
}

export const stopPolling = () => void latestPollId++;
