import type { Ref } from "react";
import { View, type Text as SystemText } from "react-native";

import { useFontSizeName, type FontSizesByUserSetting } from "../theme/useFontSizeName";
import { useTheme } from "../theme/useTheme";
import { useWindowSizes } from "../theme/useWindowSizes";
import { Text } from "./text/Text";

interface TitleProps {
  ref?: Ref<SystemText>;
  value: string;
  smallFont?: boolean;
  bigFont?: boolean;
  /** Removes the vertical line on the left side of the title. */
  removeSideBar?: boolean;
}

/** Font sizes of the title for each text size that the user can choose. */
const titleFontSizes = {
  small: { Small: "h9", Regular: "h8", Large: "h6", other: "h6" },
  regular: { Small: "h8", Regular: "h6", Large: "h4" },
  big: { Small: "h7", Regular: "h5", Large: "h3", other: "h3" },
} satisfies Record<string, FontSizesByUserSetting>;

export function Title({ ref, value, smallFont, bigFont, removeSideBar = false }: TitleProps) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const fontSizeName = useFontSizeName(titleFontSizes[smallFont ? "small" : bigFont ? "big" : "regular"]);

  return (
    <View
      style={
        removeSideBar ? undefined : { paddingLeft: wp(2), borderLeftWidth: 3, borderLeftColor: colors.ACCENT.accent11 }
      }
    >
      <Text
        ref={ref}
        accessibilityRole="header"
        aria-level={bigFont ? 1 : 2}
        variant={`semiBold.${fontSizeName}`}
        style={{ color: colors.black }}
      >
        {value}
      </Text>
    </View>
  );
}
