/** Waits for every step, however the others end; then the first failure is thrown. */
export async function waitForAll(promises: readonly Promise<unknown>[]) {
  for (const result of await Promise.allSettled(promises)) if (result.status === "rejected") throw result.reason;
}
