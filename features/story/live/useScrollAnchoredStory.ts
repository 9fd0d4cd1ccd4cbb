import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type RefObject } from "react";
import type { ScrollView, View } from "react-native";

import type { CmsStory } from "../../../data/records/story";
import { hasScrollAnchoring } from "../../../platform/screen/hasScrollAnchoring";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import type { CardRefs } from "../positions";

interface ScrollablePage {
  cardRefs: CardRefs;
  scrollViewRef: RefObject<ScrollView | null>;
  scrollOffset: RefObject<number>;
}

interface ScreenPosition {
  view: View;
  /** Distances from the top of the window. */
  top: number;
  bottom: number;
}

const measureOnScreen = (view: View) =>
  new Promise<ScreenPosition>((resolve) =>
    view.measureInWindow((_x, y, _width, height) => resolve({ view, top: y, bottom: y + height })),
  );

/**
 * Returns the story to render, and prevents its text from jumping when a live blog gets new entries. Before each
 * update, measures the card (an entry of the live blog) in the middle of the screen. After the update, scrolls by the
 * distance that this card has moved. On the web, returns `story` unchanged, because browsers adjust the scroll position
 * themselves.
 */
export function useScrollAnchoredStory(
  story: Partial<CmsStory>,
  { cardRefs, scrollViewRef, scrollOffset }: ScrollablePage,
) {
  const { height } = useWindowSizes();
  const [renderedStory, setRenderedStory] = useState(story);
  const middleCardPosition = useRef<ScreenPosition>(null);

  const saveMiddleCardPosition = useEffectEvent(async () => {
    const positions = await Promise.all([...cardRefs.values()].map(measureOnScreen));
    const middleY = height / 2;
    middleCardPosition.current = positions.find(({ top, bottom }) => top < middleY && bottom >= middleY) ?? null;
  });
  useEffect(() => {
    if (!hasScrollAnchoring) void saveMiddleCardPosition().then(() => setRenderedStory(story));
  }, [story]);

  useLayoutEffect(() => {
    const savedPosition = middleCardPosition.current;
    middleCardPosition.current = null;
    if (!savedPosition) return;
    void measureOnScreen(savedPosition.view).then(({ top }) => {
      if (top !== savedPosition.top)
        scrollViewRef.current?.scrollTo({ y: scrollOffset.current + top - savedPosition.top, animated: false });
    });
  }, [renderedStory, scrollViewRef, scrollOffset]);

  return hasScrollAnchoring ? story : renderedStory;
}
