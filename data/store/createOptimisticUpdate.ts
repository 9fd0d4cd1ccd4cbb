import { flushStoreUpdates } from "./dashboardState";

interface OptimisticUpdateOptions<Id, Value> {
  /** Shows a value: the one asked for before it has arrived, and the one that stands when it was refused. */
  show(id: Id, value: Value): void;
  /** Tells whether the service has taken the value. It must not throw. */
  write(id: Id, value: Value): Promise<boolean>;
}

interface PendingUpdate<Value> {
  requested: Value;
  /** Whether the service holds in the end what was asked for last. */
  result: Promise<boolean>;
}

/**
 * For what a reader switches to and fro, such as a bookmark: it shows at once and is taken back when it fails. While
 * one write is on its way nothing else is sent; after it only what was asked for last, if that is something else.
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

  /** `held` is what the service holds, as far as it is known, when nothing is on its way. */
  return (id: Id, current: Value, requested: Value): Promise<boolean> => {
    show(id, requested);
    flushStoreUpdates(); // the next tap may follow within a tenth of a second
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
