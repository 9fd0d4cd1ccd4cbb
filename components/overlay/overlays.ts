import type { ReactNode } from "react";

import { createNotifier } from "../../data/utilities/createNotifier";

/** Something that lies over the screens: a dialog, a sheet. */
export interface Layer {
  id: string;
  /** What the screen reader calls it. */
  label?: string;
  content: ReactNode;
  /** False while it moves out. */
  isOpen: boolean;
  /** The phone's back key and its kin; nothing when they may not close it. */
  onBack?: () => void;
}

let layers: readonly Layer[] = [];
const { subscribe, notify } = createNotifier();

function set(next: readonly Layer[]) {
  layers = next;
  notify();
}

const isFilled = ({ isOpen, content }: Layer) => isOpen || content !== null;

/** The layers of the app, in the order in which they opened. */
export const overlays = {
  get: () => layers,
  subscribe,

  show(layer: Omit<Layer, "isOpen">) {
    const open = { ...layer, isOpen: true };
    set(
      layers.some(({ id }) => id === layer.id)
        ? layers.map((old) => (old.id === layer.id ? open : old))
        : [...layers, open],
    );
  },

  /** It keeps its last content while it moves out. */
  hide(id: string) {
    if (layers.some((layer) => layer.id === id && layer.isOpen))
      set(layers.map((layer) => (layer.id === id ? { ...layer, isOpen: false, onBack: undefined } : layer)));
  },

  /** All that the back key could close goes, the topmost first: a screen has been asked for that must not open below. */
  dismissAll() {
    for (const { isOpen, onBack } of [...layers].reverse()) if (isOpen) onBack?.();
  },

  /** Its place stays while others lie on it: they are drawn inside it, and must not begin anew. */
  remove(id: string) {
    const emptied = layers.map((layer) => (layer.id === id && !layer.isOpen ? { ...layer, content: null } : layer));
    set(emptied.slice(0, emptied.findLastIndex(isFilled) + 1));
  },
};
