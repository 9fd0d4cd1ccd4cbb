import { useRef, useState } from "react";

const noActions: ReadonlySet<string> = new Set();

/**
 * Tracks pending actions by name. Ignores an action while one with the same name is pending, for example after a double
 * tap.
 */
export function usePendingActions() {
  const [pendingActions, setPendingActions] = useState(noActions);
  const pendingNames = useRef(new Set<string>());

  async function runUnlessPending<Result>(name: string, action: () => Promise<Result>): Promise<Result | undefined> {
    if (pendingNames.current.has(name)) return undefined;
    pendingNames.current.add(name);
    setPendingActions(new Set(pendingNames.current));
    return action().finally(() => {
      pendingNames.current.delete(name);
      setPendingActions(new Set(pendingNames.current));
    });
  }
  return { pendingActions, runUnlessPending };
}
