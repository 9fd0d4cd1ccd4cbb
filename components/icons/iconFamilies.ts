import type { ComponentType } from "react";
import type { TextProps } from "react-native";

import { lookUp } from "../../data/utilities/lookUp";

interface GlyphProps extends TextProps {
  name: string;
  size: number;
  color?: string;
}

/** Component of `@expo/vector-icons` that renders the icons of one font. */
type IconSet = ComponentType<GlyphProps> & {
  /** The font file (an asset ID), by the name of the font. */
  font: Record<string, number>;
  getFontFamily(): string;
};
/** If a family has several fonts, the function `StyledIconSet` returns the icon set of a font that has the glyph. */
export type IconFamily = IconSet & { StyledIconSet?: (preferredStyle: string, glyphName: string) => IconSet };

/** A family's font and glyph table are loaded when one of its icons first renders. */
export const iconFamilies = {
  MaterialIcons: () => import("@expo/vector-icons/MaterialIcons"),
  MaterialCommunityIcons: () => import("@expo/vector-icons/MaterialCommunityIcons"),
  EvilIcons: () => import("@expo/vector-icons/EvilIcons"),
  Foundation: () => import("@expo/vector-icons/Foundation"),
  Feather: () => import("@expo/vector-icons/Feather"),
  Ionicons: () => import("@expo/vector-icons/Ionicons"),
  Octicons: () => import("@expo/vector-icons/Octicons"),
  Zocial: () => import("@expo/vector-icons/Zocial"),
  SimpleLineIcons: () => import("@expo/vector-icons/SimpleLineIcons"),
  Entypo: () => import("@expo/vector-icons/Entypo"),
  AntDesign: () => import("@expo/vector-icons/AntDesign"),
  Fontisto: () => import("@expo/vector-icons/Fontisto"),
  FontAwesome: () => import("@expo/vector-icons/FontAwesome"),
  FontAwesome5: () => import("@expo/vector-icons/FontAwesome5"),
} satisfies Record<string, () => Promise<{ default: unknown }>>;

export type IconFamilyName = keyof typeof iconFamilies;
const isFamilyName = (name: string): name is IconFamilyName => Object.hasOwn(iconFamilies, name);

/** New names of glyphs that the icon library has renamed. */
const renamedGlyphs: Partial<Record<IconFamilyName, Readonly<Record<string, string>>>> = {
  AntDesign: {
    arrowdown: "arrow-down",
    caretdown: "caret-down",
    caretup: "caret-up",
    checkcircle: "check-circle",
    like1: "like",
    play: "caret-right",
    sharealt: "share-alt",
  },
};

/** Parses a name such as "check|Feather". Returns undefined if the family is unknown. */
export function parseIconName(iconName: string) {
  const [glyphName = "", family = ""] = iconName.split("|");
  if (!isFamilyName(family)) return undefined;
  return { family, glyphName: lookUp(renamedGlyphs[family] ?? {}, glyphName) ?? glyphName };
}
