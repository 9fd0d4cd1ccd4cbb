import { getSessionId } from "../http/sessionId";

/** What runs once at a time in a session: whoever asks for it meanwhile gets the same answer. */
export function dedupeInFlight<Args extends readonly unknown[], Result>(
  sendRequest: (...args: Args) => Promise<Result>,
) {
  let pending: { session: number; promise: Promise<Result> } | undefined;
  return (...args: Args) => {
    const session = getSessionId();
    if (pending?.session === session) return pending.promise;
    const current = { session, promise: sendRequest(...args) };
    const clearPending = () => {
      if (pending === current) pending = undefined;
    };
    pending = current;
    current.promise.then(clearPending, clearPending);
    return current.promise;
  };
}
