import { Children, type PropsWithChildren } from "react";
import { ScrollView, View } from "react-native";

import { scrollToFocus } from "../platform/screen/scrollToFocus";
import { useRhythm } from "../theme/useRhythm";

interface StripProps extends PropsWithChildren {
  /** Of each part, in points. */
  width: number;
}

/** Parts side by side, from one edge of the screen to the other, of which the next one always shows. */
export function Strip({ width, children }: StripProps) {
  const { space } = useRhythm();
  return (
    <ScrollView
      horizontal
      {...scrollToFocus}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      contentContainerStyle={{ gap: space.apart, paddingHorizontal: space.edge }}
    >
      {Children.map(children, (part) => (
        <View style={{ width }}>{part}</View>
      ))}
    </ScrollView>
  );
}
