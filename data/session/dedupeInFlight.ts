import { getSessionId } from "../http/sessionId";

/** What runs once at a time in a session: whoever asks for it meanwhile gets the same answer. */
export function dedupeInFlight<Args extends readonly unknown[], Result>(work: (...args: Args) => Promise<Result>) {
  let running: { session: number; promise: Promise<Result> } | undefined;
  return (...args: Args) => {
    const session = getSessionId();
    if (running?.session === session) return running.promise;
    const current = { session, promise: work(...args) };
    const end = () => {
      if (running === current) running = undefined;
    };
    running = current;
    current.promise.then(end, end);
    return current.promise;
  };
}
