import type { LayoutChangeEvent } from "react-native";

import type { rotationAnchorProps as native } from "./rotationAnchorProps";

/** How long rows may take to find their new heights. */
const RELAYOUT_MS = 600;

interface Anchor {
  width: number;
  /** The row at the top, and how much of it lies above. */
  row?: Element;
  share: number;
  movesUntil: number;
}

const anchors = new WeakMap<HTMLElement, Anchor>();

function saveAnchor(list: HTMLElement, anchor: Anchor) {
  if (performance.now() < anchor.movesUntil) return;
  const { top } = list.getBoundingClientRect();
  const row = [...(list.firstElementChild?.children ?? [])].find(
    (each) => each.getBoundingClientRect().bottom > top + 1,
  );
  const box = row?.getBoundingClientRect();
  Object.assign(anchor, { row, share: box ? (top - box.top) / box.height : 0 });
}

function restoreAnchor(list: HTMLElement, anchor: Anchor) {
  const box = anchor.row?.isConnected && anchor.row.getBoundingClientRect();
  if (!box || performance.now() > anchor.movesUntil) return;
  const away = box.top + anchor.share * box.height - list.getBoundingClientRect().top;
  if (Math.abs(away) > 1) list.scrollTop += away;
  requestAnimationFrame(() => restoreAnchor(list, anchor));
}

function onLayout({ nativeEvent }: LayoutChangeEvent) {
  const { target: list } = nativeEvent as unknown as { target: HTMLElement };
  const width = list.clientWidth;
  const anchor = anchors.get(list);
  if (!anchor) {
    const first: Anchor = { width, share: 0, movesUntil: 0 };
    anchors.set(list, first);
    list.addEventListener("scrollend", () => saveAnchor(list, first));
  } else if (width && width !== anchor.width) {
    Object.assign(anchor, { width, movesUntil: performance.now() + RELAYOUT_MS });
    restoreAnchor(list, anchor);
  }
}

/** The browser's own anchoring loses the row when more than its height changes. */
export const rotationAnchorProps = { onLayout } satisfies typeof native;
