import { createContext, useImperativeHandle, useRef, useState, type PropsWithChildren, type Ref } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

import { signal } from "../../data/utilities/signal";
import { useKeptFrom } from "../../platform/screen/keptFrom";

interface PageOfRows {
  /** Calls back on each scroll. Returns how to stop that. */
  subscribe(scrolled: () => void): () => void;
  /** From which part of the page on something must stay where it is, whatever is added above it. */
  keepFrom(part: number): void;
}

/** For the lists in a long page; null on any other. */
export const LongPageContext = createContext<PageOfRows | null>(null);

interface LongPageProps extends PropsWithChildren<Omit<ScrollViewProps, "ref">> {
  ref?: Ref<ScrollView>;
}

/** A page that scrolls, with lists in it that may become long: see `RowsInPage`. */
export function LongPage({ ref, onScroll, children, ...page }: LongPageProps) {
  const [scrolled] = useState(signal);
  const [part, setPart] = useState(0);
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => view.current as ScrollView);
  const kept = useKeptFrom(view, part);
  const [context] = useState<PageOfRows>(() => ({ subscribe: scrolled.subscribe, keepFrom: setPart }));

  return (
    <ScrollView
      {...page}
      {...kept}
      ref={view}
      onScroll={(event) => {
        scrolled.tell();
        onScroll?.(event);
      }}
      scrollEventThrottle={100}
    >
      <LongPageContext value={context}>{children}</LongPageContext>
    </ScrollView>
  );
}
