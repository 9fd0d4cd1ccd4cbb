import type { Ref } from "react";
import { Text as SystemText, type TextProps as SystemTextProps } from "react-native";

import { enterFollows } from "../../platform/accessibility/keys";
import type { ThemePalette } from "../../theme/palettes/palettes";
import type { Level, Weight } from "../../theme/typography";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTextLevels, type TextSize } from "../../theme/useTextLevels";
import { useTheme } from "../../theme/useTheme";
import { lineHeightFor } from "./lineHeight";
import { voiceFor } from "./voiceFor";

type Face = Weight | "reading";
type FixedSet = `${Face}.${Level}`;
/**
 * A weight, or "reading", the sans for long texts; and a size: what the text is on its page ("note"), which grows with
 * the size that the reader chose, or a level of the typography, which doesn't.
 */
export type TextSet = FixedSet | `${Face}.${TextSize}`;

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
  set?: TextSet;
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
      {...voiceFor(props.accessibilityLabel ?? props.children)}
      {...(props.accessibilityRole === "link" ? enterFollows(props.onPress as () => void) : undefined)}
      {...props}
      style={[lineHeightFor(props.children, style), style]}
    />
  );
}

function SetText({ set, tone = "strong", style, ...props }: TextProps & { set: FixedSet }) {
  const { typography } = useFontStyleHooks();
  const reading = useStoryFont();
  const { colors } = useTheme();
  const [weight, level] = set.split(".") as [Face, Level];
  const letters =
    weight === "reading" ? { ...typography.regular[level], fontFamily: reading } : typography[weight][level];
  return <PlainText {...props} style={[letters, { color: tones[tone](colors) }, style]} />;
}

function SizedText({ set, ...props }: TextProps & { set: TextSet }) {
  const levels = useTextLevels();
  const [face, size] = set.split(".") as [Face, TextSize];
  return <SetText set={`${face}.${levels[size]}`} {...props} />;
}

const isFixed = (set: TextSet): set is FixedSet => /\.h\d+$/.test(set);

/** Every text of the app. A long story has thousands, so that only one that is set asks how the reader wants it. */
export function Text({ set, tone, ...props }: TextProps) {
  if (!set) return <PlainText {...props} />;
  return isFixed(set) ? <SetText set={set} tone={tone} {...props} /> : <SizedText set={set} tone={tone} {...props} />;
}
