import { createContext } from "react";

/** Tells the content of a layer when to move out, and hears when it has. */
export const LayerContext = createContext({ isOpen: true, onExited: () => undefined as void });
