import { getSessionId } from "../http/sessionId";

/**
 * Wraps an async function. While a call is pending, further calls in the same session return its promise, and their
 * arguments are ignored.
 */
export function dedupeInFlight<Args extends readonly unknown[], Result>(operation: (...args: Args) => Promise<Result>) {
  let pending: { session: number; promise: Promise<Result> } | undefined;
  return (...args: Args) => {
    const session = getSessionId();
    if (pending?.session === session) return pending.promise;
    const current = { session, promise: operation(...args) };
    const clearPending = () => {
      if (pending === current) pending = undefined;
    };
    pending = current;
    current.promise.then(clearPending, clearPending);
    return current.promise;
  };
}
