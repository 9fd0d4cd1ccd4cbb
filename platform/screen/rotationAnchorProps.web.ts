import type { LayoutChangeEvent } from "react-native";

import type { rotationAnchorProps as native } from "./rotationAnchorProps";

/** Milliseconds after a rotation during which the row heights may still change. */
const RELAYOUT_MS = 600;

interface ScrollAnchor {
  width: number;
  /** The first visible row, which stays in place. */
  row?: Element;
  /** Fraction of the row's height that is scrolled out of view. */
  hiddenFraction: number;
  /**
   * Time at which `restoreAnchor` stops scrolling, as returned by `performance.now()`. Scroll events before that don't
   * come from the user, so `saveAnchor` ignores them.
   */
  restoreEndTime: number;
}

const anchorsByList = new WeakMap<HTMLElement, ScrollAnchor>();

function saveAnchor(list: HTMLElement, anchor: ScrollAnchor) {
  if (performance.now() < anchor.restoreEndTime) return;
  const { top } = list.getBoundingClientRect();
  const row = [...(list.firstElementChild?.children ?? [])].find(
    (child) => child.getBoundingClientRect().bottom > top + 1,
  );
  const rowRect = row?.getBoundingClientRect();
  Object.assign(anchor, { row, hiddenFraction: rowRect ? (top - rowRect.top) / rowRect.height : 0 });
}

function restoreAnchor(list: HTMLElement, anchor: ScrollAnchor) {
  const rowRect = anchor.row?.isConnected && anchor.row.getBoundingClientRect();
  if (!rowRect || performance.now() > anchor.restoreEndTime) return;
  const distance = rowRect.top + anchor.hiddenFraction * rowRect.height - list.getBoundingClientRect().top;
  if (Math.abs(distance) > 1) list.scrollTop += distance;
  requestAnimationFrame(() => restoreAnchor(list, anchor));
}

function onLayout({ nativeEvent }: LayoutChangeEvent) {
  const { target: list } = nativeEvent as unknown as { target: HTMLElement };
  const width = list.clientWidth;
  const anchor = anchorsByList.get(list);
  if (!anchor) {
    const newAnchor: ScrollAnchor = { width, hiddenFraction: 0, restoreEndTime: 0 };
    anchorsByList.set(list, newAnchor);
    list.addEventListener("scrollend", () => saveAnchor(list, newAnchor));
  } else if (width && width !== anchor.width) {
    Object.assign(anchor, { width, restoreEndTime: performance.now() + RELAYOUT_MS });
    restoreAnchor(list, anchor);
  }
}

/** Keeps the first visible row in place when the width changes. The browser's own scroll anchoring doesn't. */
export const rotationAnchorProps = { onLayout } satisfies typeof native;
