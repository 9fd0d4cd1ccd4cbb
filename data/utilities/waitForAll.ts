/** Waits for all promises, even if some fail, then throws the first error. */
export async function waitForAll(promises: readonly Promise<unknown>[]) {
  for (const result of await Promise.allSettled(promises)) if (result.status === "rejected") throw result.reason;
}
