import { createContext, useImperativeHandle, useRef, useState, type PropsWithChildren, type Ref } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

import { createNotifier } from "../../data/utilities/createNotifier";
import { useScrollAnchor } from "../../platform/screen/useScrollAnchor";

interface VirtualizedPageContextValue {
  /** Calls back on each scroll. Returns how to stop that. */
  subscribe(scrolled: () => void): () => void;
  /** From which part of the page on something must stay where it is, whatever is added above it. */
  setAnchorIndex(part: number): void;
}

/** For the lists in a long page; null on any other. */
export const VirtualizedPageContext = createContext<VirtualizedPageContextValue | null>(null);

interface VirtualizedPageProps extends PropsWithChildren<Omit<ScrollViewProps, "ref">> {
  ref?: Ref<ScrollView>;
}

/** A page that scrolls, with lists in it that may become long: see `RowsInPage`. */
export function VirtualizedPage({ ref, onScroll, children, ...page }: VirtualizedPageProps) {
  const [scrolled] = useState(createNotifier);
  const [part, setPart] = useState(0);
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => view.current as ScrollView);
  const anchorProps = useScrollAnchor(view, part);
  const [context] = useState<VirtualizedPageContextValue>(() => ({
    subscribe: scrolled.subscribe,
    setAnchorIndex: setPart,
  }));

  return (
    <ScrollView
      {...page}
      {...anchorProps}
      ref={view}
      onScroll={(event) => {
        scrolled.notify();
        onScroll?.(event);
      }}
      scrollEventThrottle={100}
    >
      <VirtualizedPageContext value={context}>{children}</VirtualizedPageContext>
    </ScrollView>
  );
}
