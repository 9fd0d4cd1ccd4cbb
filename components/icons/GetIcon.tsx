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

/** Hidden from screen readers, because icons always accompany a text or a label. */
function Icon({ family, glyph, color, size, style }: IconProps) {
  const IconComponent = useGlyphSet(family, glyph);
  if (!IconComponent) return <View style={[{ width: size, height: size }, style]} />;
  return createElement(IconComponent, {
    name: glyph,
    size,
    color,
    style: [{ lineHeight: size }, style],
    allowFontScaling: false,
    "aria-hidden": true,
    accessible: false, // VoiceOver would still focus the icon, because it is a text
  });
}

/** Returns the icon for a name such as "check|Feather", or null if the family is unknown. */
export function GetIcon(iconName: string, color?: string, size = 24, style?: StyleProp<TextStyle>) {
  const icon = parseIconName(iconName);
  return icon ? <Icon {...icon} color={color} size={size} style={style} /> : null;
}
