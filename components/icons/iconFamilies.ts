import type { ComponentType } from "react";
import type { TextProps } from "react-native";

import { lookUp } from "../../data/utilities/lookUp";

interface GlyphProps extends TextProps {
  name: string;
  size: number;
  color?: string;
}

/** One font with its glyphs, as the library makes it. */
type GlyphSet = ComponentType<GlyphProps> & { font: Record<string, number>; getFontFamily(): string };
/** Some families spread their glyphs over several fonts. */
export type Family = GlyphSet & { StyledIconSet?: (style: string, glyph: string) => GlyphSet };

/** A font with its table of glyphs is loaded when one of its icons is first drawn. */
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

export type FamilyKey = keyof typeof iconFamilies;
const isFamily = (name: string): name is FamilyKey => Object.hasOwn(iconFamilies, name);

/** Glyphs that today's font has under other names. */
const renamedGlyphs: Partial<Record<FamilyKey, Readonly<Record<string, string>>>> = {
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

/** "check|Feather" as the glyph's present name and its family, or nothing when there is no such family. */
export function parseIconName(reference: string) {
  const [glyph = "", family = ""] = reference.split("|");
  if (!isFamily(family)) return undefined;
  return { family, glyph: lookUp(renamedGlyphs[family] ?? {}, glyph) ?? glyph };
}
