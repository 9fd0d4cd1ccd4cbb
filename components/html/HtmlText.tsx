import { StyleSheet, View, type TextStyle } from "react-native";

import { italicOf } from "../../theme/typography";
import { useRhythm } from "../../theme/useRhythm";
import { isHindi } from "../text/lineHeight";
import { Text } from "../text/Text";
import { voiceFor } from "../text/voiceFor";
import { useSteps } from "../useSteps";
import { parseHtml, type HtmlBlock, type Run } from "./parseHtml";

type Letters = TextStyle & { fontFamily: string; fontSize: number };

export interface HtmlLook {
  text: Letters;
  /** The bold face of the text's family: phones have a font for each weight. */
  bold: string;
  heading: Letters;
  /** What links change of the text around them. */
  link: TextStyle;
  /** What list entries change of the text. */
  item: TextStyle;
  /** Of a quotation's line, and of a list's signs. */
  accent: string;
}

interface HtmlTextProps {
  html: string;
  look: HtmlLook;
  /** Without it links are words like the others. */
  onLinkPress?: (url: string) => void;
}

type BlockProps = Omit<HtmlTextProps, "html"> & { block: HtmlBlock };

/** Long texts need air between their lines, and Hindi a little more. */
const leading = (fontSize: number, hindi: boolean) => Math.round(fontSize * (hindi ? 1.78 : 1.62));

function Words({ run, font, look, onLinkPress }: Omit<BlockProps, "block"> & { run: Run; font: string }) {
  const { text, bold, italic, struck } = run;
  const href = onLinkPress && run.href;
  const style = [
    // Devanagari has no slanted letters, and Latin words among them stay upright too.
    italic && !isHindi(text) && { fontFamily: italicOf(font) },
    bold && { fontFamily: look.bold },
    struck && styles.struck,
    href !== undefined && look.link,
  ];
  if (href === undefined) return bold || italic || struck ? <Text style={style}>{text}</Text> : text;
  return (
    <Text accessibilityRole="link" onPress={() => onLinkPress?.(href)} style={style}>
      {text}
    </Text>
  );
}

function Block({ block, look, onLinkPress }: BlockProps) {
  const { space } = useRhythm();
  const { kind, runs, marker = "", depth = 1 } = block;
  const isHeading = kind === "heading";
  const letters: Letters = isHeading ? look.heading : kind === "item" ? { ...look.text, ...look.item } : look.text;
  const hindi = runs.some(({ text }) => isHindi(text));
  const style = isHeading ? letters : { ...letters, lineHeight: leading(letters.fontSize, hindi) };
  const words = (
    <Text
      accessibilityRole={isHeading ? "header" : undefined}
      {...voiceFor(runs.map(({ text }) => text))}
      style={[style, kind === "item" && styles.entry]}
    >
      {runs.map((run, index) => (
        <Words key={index} run={run} font={letters.fontFamily} look={look} onLinkPress={onLinkPress} />
      ))}
    </Text>
  );

  if (kind === "quote")
    return <View style={[styles.quote, { borderLeftColor: look.accent, paddingLeft: space.apart }]}>{words}</View>;
  if (kind !== "item") return words;
  return (
    // The sign and its words are read together, unless there are links to reach.
    <View
      accessible={!onLinkPress || !runs.some(({ href }) => href)}
      style={[styles.row, { paddingLeft: space.near + (depth - 1) * space.edge }]}
    >
      <Text style={[style, { color: look.accent, minWidth: letters.fontSize * 1.4 }]}>{marker}</Text>
      {words}
    </View>
  );
}

/** Markup from the content service as native text. */
export function HtmlText({ html, look, onLinkPress }: HtmlTextProps) {
  const blocks = parseHtml(html);
  const count = useSteps(blocks.length, 6, 12);
  return (
    <View style={{ gap: Math.round(look.text.fontSize * 0.95) }}>
      {blocks.slice(0, count).map((block, index) => (
        <Block key={index} block={block} look={look} onLinkPress={onLinkPress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  struck: { textDecorationLine: "line-through" },
  quote: { borderLeftWidth: 2 },
  row: { flexDirection: "row" },
  entry: { flexShrink: 1, minWidth: 0 },
});
