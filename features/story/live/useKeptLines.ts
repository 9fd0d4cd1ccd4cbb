import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type RefObject } from "react";
import type { ScrollView, View } from "react-native";

import type { CmsStory } from "../../../data/records/story";
import { keepsLines } from "../../../platform/screen/keepsLines";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import type { CardPlaces } from "../positions";

interface Page {
  cardPlaces: CardPlaces;
  scrollViewRef: RefObject<ScrollView | null>;
  scrolledTo: RefObject<number>;
}

interface Place {
  of: View;
  /** Both on the screen. */
  top: number;
  bottom: number;
}

const placeOnScreen = (of: View) =>
  new Promise<Place>((tell) => of.measureInWindow((_x, y, _width, height) => tell({ of, top: y, bottom: y + height })));

/**
 * The story as it is shown: a newer record takes the place of the last one once it is known which entry is read. That
 * one then stays where it is, however many come above it.
 */
export function useKeptLines(story: Partial<CmsStory>, { cardPlaces, scrollViewRef, scrolledTo }: Page) {
  const { height } = useWindowSizes();
  const [shown, setShown] = useState(story);
  const read = useRef<Place>(null);

  const noteRead = useEffectEvent(async () => {
    const places = await Promise.all([...cardPlaces.values()].map(placeOnScreen));
    const middle = height / 2;
    read.current = places.find(({ top, bottom }) => top < middle && bottom >= middle) ?? null;
  });
  useEffect(() => {
    if (!keepsLines) void noteRead().then(() => setShown(story));
  }, [story]);

  useLayoutEffect(() => {
    const kept = read.current;
    read.current = null;
    if (!kept) return;
    void placeOnScreen(kept.of).then(({ top }) => {
      if (top !== kept.top)
        scrollViewRef.current?.scrollTo({ y: scrolledTo.current + top - kept.top, animated: false });
    });
  }, [shown, scrollViewRef, scrolledTo]);

  return keepsLines ? story : shown;
}
