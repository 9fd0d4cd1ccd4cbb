import type { Ref } from "react";
import { Text as SystemText, type TextProps as SystemTextProps } from "react-native";

import { enterFollows } from "../../platform/accessibility/keys";
import type { ThemePalette } from "../../theme/palettes/palettes";
import type { Level, Weight } from "../../theme/typography";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useStoryFont } from "../../theme/useStoryFont";
import { useTheme } from "../../theme/useTheme";
import { lineHeightFor } from "./lineHeight";
import { voiceFor } from "./voiceFor";

/** Weight and size as the typography names them. "reading" is the sans for long texts. */
export type TextSet = `${Weight | "reading"}.${Level}`;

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

function SetText({ set, tone = "strong", style, ...props }: TextProps & { set: TextSet }) {
  const { typography } = useFontStyleHooks();
  const reading = useStoryFont();
  const { colors } = useTheme();
  const [weight, level] = set.split(".") as [Weight | "reading", Level];
  const letters =
    weight === "reading" ? { ...typography.regular[level], fontFamily: reading } : typography[weight][level];
  return <PlainText {...props} style={[letters, { color: tones[tone](colors) }, style]} />;
}

/** Every text of the app. A long story has thousands, so that only one that is set asks how the reader wants it. */
export const Text = ({ set, tone, ...props }: TextProps) =>
  set ? <SetText set={set} tone={tone} {...props} /> : <PlainText {...props} />;
