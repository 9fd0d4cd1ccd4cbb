/** Waits until the store has notified its subscribers. Notifications are debounced. */
export const waitForStoreUpdate = () => new Promise<void>((resolve) => setTimeout(resolve, 250));
