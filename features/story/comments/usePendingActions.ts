import { useRef, useState } from "react";

const noActions: ReadonlySet<string> = new Set();

/**
 * Tracks pending actions by a key, such as "like 12". Ignores an action while one with the same key is pending, for
 * example after a double tap.
 */
export function usePendingActions() {
  const [pendingActions, setPendingActions] = useState(noActions);
  const pendingKeys = useRef(new Set<string>());

  async function runUnlessPending<Result>(
    actionKey: string,
    action: () => Promise<Result>,
  ): Promise<Result | undefined> {
    if (pendingKeys.current.has(actionKey)) return undefined;
    pendingKeys.current.add(actionKey);
    setPendingActions(new Set(pendingKeys.current));
    return action().finally(() => {
      pendingKeys.current.delete(actionKey);
      setPendingActions(new Set(pendingKeys.current));
    });
  }
  return { pendingActions, runUnlessPending };
}
