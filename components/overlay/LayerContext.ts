import { createContext } from "react";

/**
 * State of a dialog, sheet or menu, for the components inside it. When `isOpen` turns false, the dialog, sheet or menu
 * plays its exit animation, then calls `onExited`.
 */
export const LayerContext = createContext({ isOpen: true, onExited: () => undefined as void });
