import { useSyncExternalStore, type Dispatch, type SetStateAction } from "react";

import { createNotifier } from "../utilities/createNotifier";

export interface GlobalState<Value> {
  get(): Value;
  set: Dispatch<SetStateAction<Value>>;
  /** Returns how to unsubscribe. */
  subscribe(listener: () => void): () => void;
  /** The value in a component, which is drawn again when it changes. */
  useValue(): Value;
}

const resets = new Set<() => void>();

/** State that far places of the app share, and that code outside components reads and writes as well. */
export function createGlobalState<Value>(initial: Value): GlobalState<Value> {
  const notifier = createNotifier();
  let value = initial;
  const get = () => value;
  const set = (next: SetStateAction<Value>) => {
    const nextValue = typeof next === "function" ? (next as (current: Value) => Value)(value) : next;
    if (Object.is(nextValue, value)) return;
    value = nextValue;
    notifier.notify();
  };
  resets.add(() => set(() => initial));
  return { get, set, subscribe: notifier.subscribe, useValue: () => useSyncExternalStore(notifier.subscribe, get) };
}

/** The root has closed: Android may open the app's screens anew in the same process. */
export const resetGlobalState = () => resets.forEach((reset) => reset());
