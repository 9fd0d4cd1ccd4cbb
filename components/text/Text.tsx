import type { Ref } from "react";
import { Text as SystemText, type TextProps as SystemTextProps } from "react-native";

import { getEnterKeyProps } from "../../platform/accessibility/keyboardProps";
import type { ThemePalette } from "../../theme/palettes/palettes";
import type { FontSizeName, Weight } from "../../theme/typography";
import { useFontSizesByRole, type TextRole } from "../../theme/useFontSizesByRole";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTheme } from "../../theme/useTheme";
import { getTextLanguageProps } from "./getTextLanguageProps";
import { getLineHeightStyle } from "./lineHeight";

type FontFace = Weight | "reading";
/** Variant whose size doesn't depend on the user's text size setting, such as "bold.h7". */
type FixedSizeVariant = `${FontFace}.${FontSizeName}`;
/**
 * Font and size of a text, such as "bold.note" or "reading.h7". The part before the dot is a font weight, or "reading"
 * for the font of stories. The part after the dot is the size. Named sizes such as "note" depend on the user's text
 * size setting. Sizes from "h1" (large) to "h10" (small) don't.
 */
export type TextVariant = FixedSizeVariant | `${FontFace}.${TextRole}`;

/** Text colours. */
const tones = {
  strong: ({ NEUTRAL }) => NEUTRAL.neutral12,
  /** For less important text. */
  quiet: ({ NEUTRAL }) => NEUTRAL.neutral11,
  accent: ({ ACCENT }) => ACCENT.accent11,
  /** Kestoria's brand colour. */
  signal: ({ red }) => red,
} satisfies Record<string, (palette: ThemePalette) => string>;
export type Tone = keyof typeof tones;

interface BaseTextProps extends SystemTextProps {
  ref?: Ref<SystemText>;
}

export interface TextProps extends BaseTextProps {
  /** Without a variant, the text only has the styles of `style` and of its parent `Text`. */
  variant?: TextVariant;
  /** Colour of text with a `variant`. Defaults to "strong". */
  tone?: Tone;
}

/** Base of all text. Ignores the system's font scaling, because the app has a text size setting of its own. */
function BaseText({ style, ...props }: BaseTextProps) {
  return (
    <SystemText
      allowFontScaling={false}
      // Page titles override this with level 1.
      aria-level={props.accessibilityRole === "header" ? 2 : undefined}
      {...getTextLanguageProps(props.accessibilityLabel ?? props.children)}
      {...(props.accessibilityRole === "link" ? getEnterKeyProps(props.onPress as () => void) : undefined)}
      {...props}
      style={[getLineHeightStyle(props.children, style), style]}
    />
  );
}

function FixedSizeText({ variant, tone = "strong", style, ...props }: TextProps & { variant: FixedSizeVariant }) {
  const { typography } = useFontStyleHooks();
  const storyFont = useStoryFont();
  const { colors } = useTheme();
  const [weight, fontSize] = variant.split(".") as [FontFace, FontSizeName];
  const typographyStyle =
    weight === "reading" ? { ...typography.regular[fontSize], fontFamily: storyFont } : typography[weight][fontSize];
  return <BaseText {...props} style={[typographyStyle, { color: tones[tone](colors) }, style]} />;
}

/** Text whose size depends on the user's text size setting. */
function ScaledText({ variant, ...props }: TextProps & { variant: TextVariant }) {
  const fontSizeByRole = useFontSizesByRole();
  const [face, role] = variant.split(".") as [FontFace, TextRole];
  return <FixedSizeText variant={`${face}.${fontSizeByRole[role]}`} {...props} />;
}

const isFixedSizeVariant = (variant: TextVariant): variant is FixedSizeVariant => /\.h\d+$/.test(variant);

/**
 * Renders all text of the app. Without a variant, it doesn't call the hooks for fonts and sizes, because a long story
 * contains thousands of these components.
 */
export function Text({ variant, tone, ...props }: TextProps) {
  if (!variant) return <BaseText {...props} />;
  return isFixedSizeVariant(variant) ? (
    <FixedSizeText variant={variant} tone={tone} {...props} />
  ) : (
    <ScaledText variant={variant} tone={tone} {...props} />
  );
}
