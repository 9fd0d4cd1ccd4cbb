import type { LayoutChangeEvent } from "react-native";

import type { stableScrollPositionProps as native } from "./stableScrollPositionProps";

/** Milliseconds after a rotation during which the row heights may still change. */
const RELAYOUT_MS = 600;

interface SavedPosition {
  width: number;
  /** The first visible row, which stays in place. */
  row?: Element;
  /** Fraction of the row's height that is scrolled out of view. */
  hiddenFraction: number;
  /**
   * Time at which `restorePosition` stops scrolling, as returned by `performance.now()`. Scroll events before that
   * don't come from the user, so `savePosition` ignores them.
   */
  restoreDeadline: number;
}

const savedPositions = new WeakMap<HTMLElement, SavedPosition>();

function savePosition(list: HTMLElement, savedPosition: SavedPosition) {
  if (performance.now() < savedPosition.restoreDeadline) return;
  const { top } = list.getBoundingClientRect();
  const row = [...(list.firstElementChild?.children ?? [])].find(
    (child) => child.getBoundingClientRect().bottom > top + 1,
  );
  const rowRect = row?.getBoundingClientRect();
  Object.assign(savedPosition, { row, hiddenFraction: rowRect ? (top - rowRect.top) / rowRect.height : 0 });
}

function restorePosition(list: HTMLElement, savedPosition: SavedPosition) {
  const rowRect = savedPosition.row?.isConnected && savedPosition.row.getBoundingClientRect();
  if (!rowRect || performance.now() > savedPosition.restoreDeadline) return;
  const distance = rowRect.top + savedPosition.hiddenFraction * rowRect.height - list.getBoundingClientRect().top;
  if (Math.abs(distance) > 1) list.scrollTop += distance;
  requestAnimationFrame(() => restorePosition(list, savedPosition));
}

function onLayout({ nativeEvent }: LayoutChangeEvent) {
  const { target: list } = nativeEvent as unknown as { target: HTMLElement };
  const width = list.clientWidth;
  const savedPosition = savedPositions.get(list);
  if (!savedPosition) {
    const newPosition: SavedPosition = { width, hiddenFraction: 0, restoreDeadline: 0 };
    savedPositions.set(list, newPosition);
    list.addEventListener("scrollend", () => savePosition(list, newPosition));
  } else if (width && width !== savedPosition.width) {
    Object.assign(savedPosition, { width, restoreDeadline: performance.now() + RELAYOUT_MS });
    restorePosition(list, savedPosition);
  }
}

/**
 * Props for a list. They keep the first visible row in place when the list's width changes. The browser's own scroll
 * anchoring doesn't.
 */
export const stableScrollPositionProps = { onLayout } satisfies typeof native;
