import { createContext } from "react";

/** When `isOpen` turns false, the content of the layer starts its exit animation, then calls `onExited`. */
export const LayerContext = createContext({ isOpen: true, onExited: () => undefined as void });
