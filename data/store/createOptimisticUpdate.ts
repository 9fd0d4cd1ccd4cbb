import { flushStoreUpdates } from "./storeState";

interface OptimisticUpdateOptions<Id, Value> {
  /**
   * Shows a value, usually by updating the store. Called immediately with the requested value. If the request fails,
   * called again with the last value that the service has accepted.
   */
  showValue(id: Id, value: Value): void;
  /** Sends the value. Resolves to true if the service has accepted it. Must not throw. */
  sendValue(id: Id, value: Value): Promise<boolean>;
}

interface PendingUpdate<Value> {
  requestedValue: Value;
  /** Resolves to true if the service has accepted the last requested value. */
  result: Promise<boolean>;
}

/**
 * Creates an optimistic update for a toggle, such as a bookmark. The toggle is rolled back if the request fails.
 * Requests are sent one at a time. If the user taps several times during a request, only the last value is sent, and
 * only if it differs from the confirmed one.
 */
export function createOptimisticUpdate<Id, Value>({ showValue, sendValue }: OptimisticUpdateOptions<Id, Value>) {
  const pendingUpdates = new Map<Id, PendingUpdate<Value>>();

  async function sendRequestedValue(id: Id, serverValue: Value, pendingUpdate: PendingUpdate<Value>) {
    let confirmedValue = serverValue;
    while (!Object.is(confirmedValue, pendingUpdate.requestedValue)) {
      const sentValue = pendingUpdate.requestedValue;
      if (await sendValue(id, sentValue)) confirmedValue = sentValue;
      else if (Object.is(sentValue, pendingUpdate.requestedValue)) {
        pendingUpdates.delete(id);
        showValue(id, confirmedValue);
        return false;
      }
    }
    pendingUpdates.delete(id);
    return true;
  }

  /** `serverValue` is the last value that the service has confirmed. It is ignored while a request is pending. */
  return (id: Id, serverValue: Value, requestedValue: Value): Promise<boolean> => {
    showValue(id, requestedValue);
    flushStoreUpdates(); // store updates are debounced, and the next tap needs the new value
    const pendingUpdate = pendingUpdates.get(id);
    if (pendingUpdate) {
      pendingUpdate.requestedValue = requestedValue;
      return pendingUpdate.result;
    }
    const newUpdate: PendingUpdate<Value> = { requestedValue, result: Promise.resolve(true) };
    pendingUpdates.set(id, newUpdate);
    newUpdate.result = sendRequestedValue(id, serverValue, newUpdate);
    return newUpdate.result;
  };
}
