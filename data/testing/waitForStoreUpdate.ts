/** Waits until the store has notified its subscribers, which is debounced. */
export const waitForStoreUpdate = () => new Promise<void>((resolve) => setTimeout(resolve, 250));
