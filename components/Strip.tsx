import { Children, type PropsWithChildren } from "react";
import { ScrollView, View } from "react-native";

import { scrollToFocus } from "../platform/screen/scrollToFocus";
import { useRhythm } from "../theme/useRhythm";
import { SafetyNet } from "./SafetyNet";

interface StripProps extends PropsWithChildren {
  /** Of each part, in points. */
  width: number;
  /** Within a column that has edges of its own. */
  noPadding?: boolean;
}

/** Parts side by side, from one edge of the screen to the other, of which the next one always shows. */
export function Strip({ width, noPadding, children }: StripProps) {
  const { space } = useRhythm();
  return (
    <ScrollView
      horizontal
      {...scrollToFocus}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      contentContainerStyle={{ gap: space.apart, paddingHorizontal: noPadding ? 0 : space.edge }}
    >
      {Children.map(children, (part) => (
        <SafetyNet shows={part}>
          <View style={{ width }}>{part}</View>
        </SafetyNet>
      ))}
    </ScrollView>
  );
}
