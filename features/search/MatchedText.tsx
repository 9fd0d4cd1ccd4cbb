import { parseHtml } from "../../components/html/parseHtml";
import { Text } from "../../components/text/Text";
import type { Level } from "../../theme/typography";

/**
 * Shows the matched words of a search result in bold. The search index marks these words with `<em>`, but Hindi text
 * has no italics. `level` is the font size.
 */
export function MatchedText({ html, level }: { html: string; level: Level }) {
  const textRuns = parseHtml(html).flatMap((block) => block.runs);
  return (
    <Text variant={`regular.${level}`} tone="quiet">
      {textRuns.map(({ text, italic }, index) =>
        italic ? (
          <Text key={index} variant={`bold.${level}`}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}
