/** Notifies subscribers of state that lives outside React. */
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
