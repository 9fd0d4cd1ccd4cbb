import { lazy, type ComponentType } from "react";

type ScreenModule<Name extends string> = Record<Name, ComponentType>;

/** An already resolved thenable: React renders the screen at once, without an empty frame. */
const createResolvedThenable = <Value>(value: Value) =>
  ({ then: (onFulfilled: (value: Value) => void) => onFulfilled(value) }) as Promise<Value>;

/** Loads a screen's code when it is first rendered. `load` may return a module that has been loaded before. */
export const lazyScreen = <Name extends string>(
  load: () => ScreenModule<Name> | Promise<ScreenModule<Name>>,
  name: Name,
) =>
  lazy(() => {
    const screenModule = load();
    if (screenModule instanceof Promise) return screenModule.then((loadedModule) => ({ default: loadedModule[name] }));
    return createResolvedThenable({ default: screenModule[name] });
  });
