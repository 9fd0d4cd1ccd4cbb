import { getSessionId } from "../http/sessionId";

/**
 * Wraps an async function. While a call is pending, further calls in the same session return its promise, and their
 * arguments are ignored.
 */
export function dedupeInFlight<Args extends readonly unknown[], Result>(operation: (...args: Args) => Promise<Result>) {
  let pendingCall: { sessionId: number; promise: Promise<Result> } | undefined;
  return (...args: Args) => {
    const sessionId = getSessionId();
    if (pendingCall?.sessionId === sessionId) return pendingCall.promise;
    const newCall = { sessionId, promise: operation(...args) };
    const clearPendingCall = () => {
      if (pendingCall === newCall) pendingCall = undefined;
    };
    pendingCall = newCall;
    newCall.promise.then(clearPendingCall, clearPendingCall);
    return newCall.promise;
  };
}
