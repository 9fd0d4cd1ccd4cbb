import { parseHtml } from "../../components/html/parseHtml";
import { Text } from "../../components/text/Text";
import type { FontSizeName } from "../../theme/typography";

/**
 * Shows the matched words of a search result in bold. The search index marks these words with `<em>`, but Hindi text
 * has no italics. `fontSizeName` sets the font size.
 */
export function MatchedText({ html, fontSizeName }: { html: string; fontSizeName: FontSizeName }) {
  const textRuns = parseHtml(html).flatMap((block) => block.textRuns);
  return (
    <Text variant={`regular.${fontSizeName}`} tone="quiet">
      {textRuns.map(({ text, italic }, index) =>
        italic ? (
          <Text key={index} variant={`bold.${fontSizeName}`}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}
