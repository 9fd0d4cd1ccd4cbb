import { createContext, useImperativeHandle, useRef, useState, type PropsWithChildren, type Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

import { createNotifier } from "../../data/utilities/createNotifier";
import { useScrollAnchor } from "../../platform/screen/useScrollAnchor";
import { StableScrollView } from "../StableScrollView";

interface VirtualizedPageContextValue {
  /** Calls the listener on each scroll. Returns an unsubscribe function. */
  subscribe(listener: () => void): () => void;
  /** Calls the listener when the content's size changes. Returns an unsubscribe function. */
  subscribeToSize(listener: () => void): () => void;
  /** Sets the index of the child that keeps its position on the screen when content is added above it. */
  setAnchorIndex(index: number): void;
}

/** Connects the lists on a `VirtualizedPage` with its scroll view. Null on other pages. */
export const VirtualizedPageContext = createContext<VirtualizedPageContextValue | null>(null);

interface VirtualizedPageProps extends PropsWithChildren<Omit<ScrollViewProps, "ref" | "onContentSizeChange">> {
  ref?: Ref<ScrollView>;
}

/** Scrollable page that contains long lists: see `VirtualizedRows`. */
export function VirtualizedPage({ ref, onScroll, children, ...scrollViewProps }: VirtualizedPageProps) {
  const [scrollNotifier] = useState(createNotifier);
  const [sizeNotifier] = useState(createNotifier);
  const [anchorIndex, setAnchorIndex] = useState(0);
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scrollView.current as ScrollView);
  const anchorProps = useScrollAnchor(scrollView, anchorIndex);
  const [context] = useState<VirtualizedPageContextValue>(() => ({
    subscribe: scrollNotifier.subscribe,
    subscribeToSize: sizeNotifier.subscribe,
    setAnchorIndex,
  }));

  return (
    <StableScrollView
      {...scrollViewProps}
      {...anchorProps}
      ref={scrollView}
      onScroll={(event) => {
        scrollNotifier.notify();
        onScroll?.(event);
      }}
      onContentSizeChange={sizeNotifier.notify}
      scrollEventThrottle={100}
    >
      <VirtualizedPageContext value={context}>{children}</VirtualizedPageContext>
    </StableScrollView>
  );
}
