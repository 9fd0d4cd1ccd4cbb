import { createContext } from "react";

/** Tells what lies in a layer when to move out, and is told when it has. */
export const LayerContext = createContext({ isOpen: true, onGone: () => undefined as void });
