/** Creates a list of subscribers. Call `notify` to tell them that state outside React has changed. */
export function createNotifier() {
  const listeners = new Set<() => void>();
  return {
    /** Returns an unsubscribe function. */
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    notify: () => listeners.forEach((listener) => listener()),
  };
}
