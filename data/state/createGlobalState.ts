import { useSyncExternalStore, type Dispatch, type SetStateAction } from "react";

import { createNotifier } from "../utilities/createNotifier";

export interface GlobalState<Value> {
  get(): Value;
  set: Dispatch<SetStateAction<Value>>;
  /** Returns an unsubscribe function. */
  subscribe(listener: () => void): () => void;
  /** Hook that returns the value and re-renders the component when it changes. */
  useValue(): Value;
}

const resetFunctions = new Set<() => void>();

/** Creates state that components and other code share. */
export function createGlobalState<Value>(initialValue: Value): GlobalState<Value> {
  const notifier = createNotifier();
  let value = initialValue;
  const get = () => value;
  const set = (valueOrUpdater: SetStateAction<Value>) => {
    const nextValue =
      typeof valueOrUpdater === "function" ? (valueOrUpdater as (current: Value) => Value)(value) : valueOrUpdater;
    if (Object.is(nextValue, value)) return;
    value = nextValue;
    notifier.notify();
  };
  resetFunctions.add(() => set(() => initialValue));
  return { get, set, subscribe: notifier.subscribe, useValue: () => useSyncExternalStore(notifier.subscribe, get) };
}

/** Call this when the app unmounts: Android may mount it again in the same process. */
export const resetGlobalState = () => resetFunctions.forEach((reset) => reset());
