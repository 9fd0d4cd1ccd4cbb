import type { LayoutChangeEvent } from "react-native";

import type { keptPlace as phoneSide } from "./keptPlace";

/** How long rows may take to find their new heights. */
const SETTLES = 600;

interface Place {
  width: number;
  /** The row at the top, and how much of it lies above. */
  row?: Element;
  share: number;
  movesUntil: number;
}

const places = new WeakMap<HTMLElement, Place>();

function note(list: HTMLElement, place: Place) {
  if (performance.now() < place.movesUntil) return;
  const { top } = list.getBoundingClientRect();
  const row = [...(list.firstElementChild?.children ?? [])].find(
    (each) => each.getBoundingClientRect().bottom > top + 1,
  );
  const box = row?.getBoundingClientRect();
  Object.assign(place, { row, share: box ? (top - box.top) / box.height : 0 });
}

function goBack(list: HTMLElement, place: Place) {
  const box = place.row?.isConnected && place.row.getBoundingClientRect();
  if (!box || performance.now() > place.movesUntil) return;
  const away = box.top + place.share * box.height - list.getBoundingClientRect().top;
  if (Math.abs(away) > 1) list.scrollTop += away;
  requestAnimationFrame(() => goBack(list, place));
}

function onLayout({ nativeEvent }: LayoutChangeEvent) {
  const { target: list } = nativeEvent as unknown as { target: HTMLElement };
  const width = list.clientWidth;
  const place = places.get(list);
  if (!place) {
    const first: Place = { width, share: 0, movesUntil: 0 };
    places.set(list, first);
    list.addEventListener("scrollend", () => note(list, first));
  } else if (width && width !== place.width) {
    Object.assign(place, { width, movesUntil: performance.now() + SETTLES });
    goBack(list, place);
  }
}

/** The browser's own anchoring loses the row when more than its height changes. */
export const keptPlace = { onLayout } satisfies typeof phoneSide;
