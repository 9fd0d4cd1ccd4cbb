/** Waits until the store has told its readers: it does so once for a burst of changes. */
export const waitForStoreUpdate = () => new Promise<void>((resolve) => setTimeout(resolve, 250));
