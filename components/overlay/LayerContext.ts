import { createContext } from "react";

/** Tells a layer's content to start its exit animation, which ends with a call of `onExited`. */
export const LayerContext = createContext({ isOpen: true, onExited: () => undefined as void });
