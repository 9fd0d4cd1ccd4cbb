import { createContext } from "react";

/**
 * State of the dialog, sheet or menu around a component. When `isOpen` turns false, the component plays the exit
 * animation, then calls `onExited`.
 */
export const LayerContext = createContext({ isOpen: true, onExited: () => undefined as void });
