import { lazy, type ComponentType } from "react";

type ScreenModule<Name extends string> = Record<Name, ComponentType>;

/**
 * Creates a thenable that resolves synchronously. A promise would resolve later, and React would render an empty frame
 * first.
 */
const createResolvedThenable = <Value>(value: Value) =>
  ({ then: (onFulfilled: (value: Value) => void) => onFulfilled(value) }) as Promise<Value>;

/**
 * Loads a screen's code when it is first rendered. `load` returns a promise, or the module itself if it has already
 * loaded.
 */
export const lazyScreen = <Name extends string>(
  load: () => ScreenModule<Name> | Promise<ScreenModule<Name>>,
  name: Name,
) =>
  lazy(() => {
    const moduleOrPromise = load();
    if (moduleOrPromise instanceof Promise)
      return moduleOrPromise.then((loadedModule) => ({ default: loadedModule[name] }));
    return createResolvedThenable({ default: moduleOrPromise[name] });
  });
