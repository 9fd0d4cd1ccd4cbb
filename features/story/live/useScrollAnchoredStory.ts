import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type RefObject } from "react";
import type { ScrollView, View } from "react-native";

import type { CmsStory } from "../../../data/records/story";
import { hasScrollAnchoring } from "../../../platform/screen/hasScrollAnchoring";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import type { CardViews } from "../positions";

interface ScrollablePage {
  cardViews: CardViews;
  scrollViewRef: RefObject<ScrollView | null>;
  scrollOffset: RefObject<number>;
}

interface ScreenPosition {
  view: View;
  /** Both on the screen. */
  top: number;
  bottom: number;
}

const measureOnScreen = (view: View) =>
  new Promise<ScreenPosition>((resolve) =>
    view.measureInWindow((_x, y, _width, height) => resolve({ view, top: y, bottom: y + height })),
  );

/**
 * The story as it is shown: a newer record takes the place of the last one once it is known which entry is read. That
 * one then stays where it is, however many come above it.
 */
export function useScrollAnchoredStory(
  story: Partial<CmsStory>,
  { cardViews, scrollViewRef, scrollOffset }: ScrollablePage,
) {
  const { height } = useWindowSizes();
  const [shown, setShown] = useState(story);
  const read = useRef<ScreenPosition>(null);

  const saveVisibleEntry = useEffectEvent(async () => {
    const places = await Promise.all([...cardViews.values()].map(measureOnScreen));
    const middle = height / 2;
    read.current = places.find(({ top, bottom }) => top < middle && bottom >= middle) ?? null;
  });
  useEffect(() => {
    if (!hasScrollAnchoring) void saveVisibleEntry().then(() => setShown(story));
  }, [story]);

  useLayoutEffect(() => {
    const kept = read.current;
    read.current = null;
    if (!kept) return;
    void measureOnScreen(kept.view).then(({ top }) => {
      if (top !== kept.top)
        scrollViewRef.current?.scrollTo({ y: scrollOffset.current + top - kept.top, animated: false });
    });
  }, [shown, scrollViewRef, scrollOffset]);

  return hasScrollAnchoring ? story : shown;
}
