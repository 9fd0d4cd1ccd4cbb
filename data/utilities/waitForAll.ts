/** Waits for every step, however the others end; then the first failure is thrown. */
export async function waitForAll(steps: readonly Promise<unknown>[]) {
  for (const end of await Promise.allSettled(steps)) if (end.status === "rejected") throw end.reason;
}
