import { useRef, useState } from "react";

const nothing: ReadonlySet<string> = new Set();

/**
 * Tracks pending actions by name. Ignores an action while one with the same name is pending, for example after a double
 * tap.
 */
export function usePendingActions() {
  const [pendingActions, setPendingActions] = useState(nothing);
  const running = useRef(new Set<string>());

  async function runOnce<Result>(name: string, work: () => Promise<Result>): Promise<Result | undefined> {
    if (running.current.has(name)) return undefined;
    running.current.add(name);
    setPendingActions(new Set(running.current));
    return work().finally(() => {
      running.current.delete(name);
      setPendingActions(new Set(running.current));
    });
  }
  return { pendingActions, runOnce };
}
