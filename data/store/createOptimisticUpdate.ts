import { flushStoreUpdates } from "./dashboardState";

interface OptimisticUpdateOptions<Id, Value> {
  /** Shows a value: the requested one right away, and the confirmed one again if the request fails. */
  show(id: Id, value: Value): void;
  /** Sends the value. Resolves to true if the service has accepted it. Must not throw. */
  write(id: Id, value: Value): Promise<boolean>;
}

interface PendingUpdate<Value> {
  requested: Value;
  /** Resolves to true if the service has accepted the last requested value. */
  result: Promise<boolean>;
}

/**
 * Creates an optimistic update for a toggle, such as a bookmark. It is rolled back if the request fails. Requests are
 * sent one at a time. Of the taps during a request, only the last one is sent, and only if it changes the value.
 */
export function createOptimisticUpdate<Id, Value>({ show, write }: OptimisticUpdateOptions<Id, Value>) {
  const pendingUpdates = new Map<Id, PendingUpdate<Value>>();

  async function sync(id: Id, current: Value, pending: PendingUpdate<Value>) {
    let confirmed = current;
    while (!Object.is(confirmed, pending.requested)) {
      const sent = pending.requested;
      if (await write(id, sent)) confirmed = sent;
      else if (Object.is(sent, pending.requested)) {
        pendingUpdates.delete(id);
        show(id, confirmed);
        return false;
      }
    }
    pendingUpdates.delete(id);
    return true;
  }

  /** `current` is the value on the service, as far as the app knows. Ignored while a request is pending. */
  return (id: Id, current: Value, requested: Value): Promise<boolean> => {
    show(id, requested);
    flushStoreUpdates(); // store updates are debounced, and the next tap needs the new value
    const pendingUpdate = pendingUpdates.get(id);
    if (pendingUpdate) {
      pendingUpdate.requested = requested;
      return pendingUpdate.result;
    }
    const pending: PendingUpdate<Value> = { requested, result: Promise.resolve(true) };
    pendingUpdates.set(id, pending);
    pending.result = sync(id, current, pending);
    return pending.result;
  };
}
