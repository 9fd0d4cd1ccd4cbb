import { Children, type PropsWithChildren } from "react";
import { ScrollView, View } from "react-native";

import { scrollToFocusProps } from "../platform/screen/scrollToFocusProps";
import { useSpacing } from "../theme/useSpacing";
import { SectionErrorBoundary } from "./SectionErrorBoundary";

interface HorizontalScrollProps extends PropsWithChildren {
  /** Of each part, in points. */
  width: number;
  /** Within a column that has edges of its own. */
  noPadding?: boolean;
}

/** Parts side by side, from one edge of the screen to the other, of which the next one always shows. */
export function HorizontalScroll({ width, noPadding, children }: HorizontalScrollProps) {
  const { space } = useSpacing();
  return (
    <ScrollView
      horizontal
      {...scrollToFocusProps}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      contentContainerStyle={{ gap: space.md, paddingHorizontal: noPadding ? 0 : space.lg }}
    >
      {Children.map(children, (part) => (
        <SectionErrorBoundary resetKey={part}>
          <View style={{ width }}>{part}</View>
        </SectionErrorBoundary>
      ))}
    </ScrollView>
  );
}
