import { lazy, type ComponentType } from "react";

type ScreenModule<Name extends string> = Record<Name, ComponentType>;

/** For React as good as a promise, but one that has kept its word already: it shows no empty page before the screen. */
const createResolvedThenable = <Value>(value: Value) =>
  ({ then: (take: (value: Value) => void) => take(value) }) as Promise<Value>;

/** A screen whose code is fetched when it is first opened. What has been fetched before may be given as it is. */
export const lazyScreen = <Name extends string>(
  load: () => ScreenModule<Name> | Promise<ScreenModule<Name>>,
  name: Name,
) =>
  lazy(() => {
    const screens = load();
    if (screens instanceof Promise) return screens.then((loaded) => ({ default: loaded[name] }));
    return createResolvedThenable({ default: screens[name] });
  });
