import { useEffect, useImperativeHandle, useRef, type Ref } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

/** The position is saved when the user hasn't scrolled for this long. In milliseconds. */
const SCROLL_PAUSE_MS = 150;
/** Milliseconds after a rotation during which the heights of the content may still change. */
const RELAYOUT_MS = 1000;

/** DOM properties that React Native's views have, too. Its types for refs don't contain them. */
interface LayoutElement {
  children: Iterable<LayoutElement>;
  isConnected: boolean;
  getBoundingClientRect(): { top: number; bottom: number; height: number };
}

interface SavedElement {
  element: LayoutElement;
  height: number;
  /** Distance from the element's top to the top edge of the scroll view, in points. Negative if the element is below it. */
  hiddenHeight: number;
}

/** Returns the elements at this height in the window, innermost first. Between two elements, returns the lower one. */
function getElementsAt(y: number, parent: LayoutElement): SavedElement[] {
  const element = [...parent.children].find((child) => child.getBoundingClientRect().bottom > y);
  if (!element) return [];
  const { top, height } = element.getBoundingClientRect();
  return [...(top > y ? [] : getElementsAt(y, element)), { element, height, hiddenHeight: y - top }];
}

interface StableScrollViewProps extends Omit<ScrollViewProps, "ref"> {
  ref?: Ref<ScrollView>;
}

/**
 * `ScrollView` that keeps the text at its top edge in place when the device is rotated. A rotation changes the height of
 * the content, so the same scroll offset would show another part of it.
 */
export function StableScrollView({ ref, onScroll, onContentSizeChange, ...scrollViewProps }: StableScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scrollView.current as ScrollView);
  /** The elements at the top edge. If React replaces the innermost, such as a placeholder, the next one remains. */
  const savedElements = useRef<readonly SavedElement[]>([]);
  const contentWidth = useRef(0);
  const rotatedAt = useRef(-Infinity);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const getContent = () =>
    (scrollView.current as unknown as { getInnerViewRef(): LayoutElement | null } | null)?.getInnerViewRef();

  const savePosition = (offset: number) => {
    const content = getContent();
    const contentRect = content?.getBoundingClientRect();
    if (!content || !contentRect?.height) return; // the web hides screens below the current one
    savedElements.current = offset > 0 ? getElementsAt(contentRect.top + offset, content) : [];
  };
  const restorePosition = () => {
    const content = getContent();
    const savedElement = savedElements.current.find(({ element }) => element.isConnected);
    if (!content || !savedElement) return;
    const { element, height, hiddenHeight } = savedElement;
    const rect = element.getBoundingClientRect();
    const newHiddenHeight = hiddenHeight > 0 ? (hiddenHeight / height) * rect.height : hiddenHeight;
    const y = rect.top - content.getBoundingClientRect().top + newHiddenHeight;
    scrollView.current?.scrollTo({ y, animated: false });
  };

  return (
    <ScrollView
      scrollEventThrottle={100}
      {...scrollViewProps}
      ref={scrollView}
      onScroll={(event) => {
        onScroll?.(event);
        const { y } = event.nativeEvent.contentOffset;
        // Until the layout is final, scroll events come from `restorePosition`, or from the system if the content has
        // become shorter.
        const relayoutTimeLeft = rotatedAt.current + RELAYOUT_MS - performance.now();
        clearTimeout(timer.current);
        timer.current = setTimeout(() => savePosition(y), Math.max(SCROLL_PAUSE_MS, relayoutTimeLeft));
      }}
      onContentSizeChange={(width, height) => {
        onContentSizeChange?.(width, height);
        if (!width) return; // the web hides screens below the current one
        // Phones lay out the content first for its new width, and again after React has rendered it for the new window.
        if (contentWidth.current && width !== contentWidth.current) rotatedAt.current = performance.now();
        contentWidth.current = width;
        if (performance.now() < rotatedAt.current + RELAYOUT_MS) restorePosition();
      }}
    />
  );
}
