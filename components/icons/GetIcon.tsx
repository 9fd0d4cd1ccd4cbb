import { createElement } from "react";
import { View, type StyleProp, type TextStyle } from "react-native";

import { parseIconName, type FamilyKey } from "./iconFamilies";
import { useGlyphSet } from "./useGlyphSet";

interface IconProps {
  family: FamilyKey;
  glyph: string;
  color?: string;
  size: number;
  style?: StyleProp<TextStyle>;
}

/** Icons stand beside a text or in a labelled control, so screen readers pass them over. */
function Icon({ family, glyph, color, size, style }: IconProps) {
  const set = useGlyphSet(family, glyph);
  if (!set) return <View style={[{ width: size, height: size }, style]} />;
  return createElement(set, {
    name: glyph,
    size,
    color,
    style: [{ lineHeight: size }, style],
    allowFontScaling: false,
    "aria-hidden": true,
    accessible: false, // iPhones would still stop at a text
  });
}

/** The icon of a reference such as "check|Feather", or nothing when its family is unknown. */
export function GetIcon(reference: string, color?: string, size = 24, style?: StyleProp<TextStyle>) {
  const found = parseIconName(reference);
  return found ? <Icon {...found} color={color} size={size} style={style} /> : null;
}
