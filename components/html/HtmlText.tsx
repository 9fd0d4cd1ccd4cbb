import { StyleSheet, View, type TextStyle } from "react-native";

import { getItalicFont } from "../../theme/typography";
import { useSpacing } from "../../theme/useSpacing";
import { Text } from "../text/Text";
import { getTextLanguageProps } from "../text/getTextLanguageProps";
import { isHindi } from "../text/lineHeight";
import { useRenderedCount } from "../useRenderedCount";
import { parseHtml, type HtmlBlock, type TextRun } from "./parseHtml";

type FontStyle = TextStyle & { fontFamily: string; fontSize: number };

export interface HtmlStyles {
  text: FontStyle;
  /** The bold face of the text's family: phones have a font for each weight. */
  bold: string;
  heading: FontStyle;
  /** What links change of the text around them. */
  link: TextStyle;
  /** What list entries change of the text. */
  item: TextStyle;
  /** Of a quotation's line, and of a list's signs. */
  accent: string;
}

interface HtmlTextProps {
  html: string;
  htmlStyles: HtmlStyles;
  /** Without it links are words like the others. */
  onLinkPress?: (url: string) => void;
}

type BlockProps = Omit<HtmlTextProps, "html"> & { block: HtmlBlock };

/** Long texts need air between their lines, and Hindi a little more. */
const getReadingLineHeight = (fontSize: number, hindi: boolean) => Math.round(fontSize * (hindi ? 1.78 : 1.62));

function InlineText({
  run,
  font,
  htmlStyles,
  onLinkPress,
}: Omit<BlockProps, "block"> & { run: TextRun; font: string }) {
  const { text, bold, italic, strikethrough } = run;
  const href = onLinkPress && run.href;
  const style = [
    // Devanagari has no slanted letters, and Latin words among them stay upright too.
    italic && !isHindi(text) && { fontFamily: getItalicFont(font) },
    bold && { fontFamily: htmlStyles.bold },
    strikethrough && styles.struck,
    href !== undefined && htmlStyles.link,
  ];
  if (href === undefined) return bold || italic || strikethrough ? <Text style={style}>{text}</Text> : text;
  return (
    <Text accessibilityRole="link" onPress={() => onLinkPress?.(href)} style={style}>
      {text}
    </Text>
  );
}

function Block({ block, htmlStyles: look, onLinkPress }: BlockProps) {
  const { space } = useSpacing();
  const { kind, runs, marker = "", depth = 1 } = block;
  const isHeading = kind === "heading";
  const letters: FontStyle = isHeading ? look.heading : kind === "item" ? { ...look.text, ...look.item } : look.text;
  const hindi = runs.some(({ text }) => isHindi(text));
  const style = isHeading ? letters : { ...letters, lineHeight: getReadingLineHeight(letters.fontSize, hindi) };
  const words = (
    <Text
      accessibilityRole={isHeading ? "header" : undefined}
      {...getTextLanguageProps(runs.map(({ text }) => text))}
      style={[style, kind === "item" && styles.entry]}
    >
      {runs.map((run, index) => (
        <InlineText key={index} run={run} font={letters.fontFamily} htmlStyles={look} onLinkPress={onLinkPress} />
      ))}
    </Text>
  );

  if (kind === "quote")
    return <View style={[styles.quote, { borderLeftColor: look.accent, paddingLeft: space.md }]}>{words}</View>;
  if (kind !== "item") return words;
  return (
    // The sign and its words are read together, unless there are links to reach.
    <View
      accessible={!onLinkPress || !runs.some(({ href }) => href)}
      style={[styles.row, { paddingLeft: space.sm + (depth - 1) * space.lg }]}
    >
      <Text style={[style, { color: look.accent, minWidth: letters.fontSize * 1.4 }]}>{marker}</Text>
      {words}
    </View>
  );
}

/** Markup from the content service as native text. */
export function HtmlText({ html, htmlStyles: look, onLinkPress }: HtmlTextProps) {
  const blocks = parseHtml(html);
  const count = useRenderedCount(blocks.length, 6, 12);
  return (
    <View style={{ gap: Math.round(look.text.fontSize * 0.95) }}>
      {blocks.slice(0, count).map((block, index) => (
        <Block key={index} block={block} htmlStyles={look} onLinkPress={onLinkPress} />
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
