import type { Ref } from "react";
import { Text as SystemText, type TextProps as SystemTextProps } from "react-native";

import { getEnterKeyProps } from "../../platform/accessibility/keyboardProps";
import type { ThemePalette } from "../../theme/palettes/palettes";
import type { Level, Weight } from "../../theme/typography";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTextLevels, type TextSize } from "../../theme/useTextLevels";
import { useTheme } from "../../theme/useTheme";
import { getTextLanguageProps } from "./getTextLanguageProps";
import { getLineHeightStyle } from "./lineHeight";

type Face = Weight | "reading";
type FixedTextVariant = `${Face}.${Level}`;
/**
 * A weight, or "reading", the sans for long texts; and a size: what the text is on its page ("note"), which grows with
 * the size that the reader chose, or a level of the typography, which doesn't.
 */
export type TextVariant = FixedTextVariant | `${Face}.${TextSize}`;

const tones = {
  strong: ({ NEUTRAL }) => NEUTRAL.neutral12,
  /** May stay behind what is around it. */
  quiet: ({ NEUTRAL }) => NEUTRAL.neutral11,
  accent: ({ ACCENT }) => ACCENT.accent11,
  /** The outlet's own red. */
  signal: ({ red }) => red,
} satisfies Record<string, (palette: ThemePalette) => string>;
export type Tone = keyof typeof tones;

interface PlainTextProps extends SystemTextProps {
  ref?: Ref<SystemText>;
}

export interface TextProps extends PlainTextProps {
  /** Without it a text looks as its style says, or as the text around it. */
  variant?: TextVariant;
  /** Of a text that is set: "strong" unless it says otherwise. */
  tone?: Tone;
}

/** The reader's text size is the app's own setting, so the phone's does not scale it again. */
function PlainText({ style, ...props }: PlainTextProps) {
  return (
    <SystemText
      allowFontScaling={false}
      // A heading is one within its page, unless it says that it names the page.
      aria-level={props.accessibilityRole === "header" ? 2 : undefined}
      {...getTextLanguageProps(props.accessibilityLabel ?? props.children)}
      {...(props.accessibilityRole === "link" ? getEnterKeyProps(props.onPress as () => void) : undefined)}
      {...props}
      style={[getLineHeightStyle(props.children, style), style]}
    />
  );
}

function VariantText({ variant, tone = "strong", style, ...props }: TextProps & { variant: FixedTextVariant }) {
  const { typography } = useFontStyleHooks();
  const reading = useStoryFont();
  const { colors } = useTheme();
  const [weight, level] = variant.split(".") as [Face, Level];
  const letters =
    weight === "reading" ? { ...typography.regular[level], fontFamily: reading } : typography[weight][level];
  return <PlainText {...props} style={[letters, { color: tones[tone](colors) }, style]} />;
}

function SizedText({ variant, ...props }: TextProps & { variant: TextVariant }) {
  const levels = useTextLevels();
  const [face, size] = variant.split(".") as [Face, TextSize];
  return <VariantText variant={`${face}.${levels[size]}`} {...props} />;
}

const isFixed = (variant: TextVariant): variant is FixedTextVariant => /\.h\d+$/.test(variant);

/** Every text of the app. A long story has thousands, so that only one that is set asks how the reader wants it. */
export function Text({ variant, tone, ...props }: TextProps) {
  if (!variant) return <PlainText {...props} />;
  return isFixed(variant) ? (
    <VariantText variant={variant} tone={tone} {...props} />
  ) : (
    <SizedText variant={variant} tone={tone} {...props} />
  );
}
