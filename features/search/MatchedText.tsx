import { parseHtml } from "../../components/html/parseHtml";
import { Text } from "../../components/text/Text";
import type { FontLevel } from "../../theme/typography";

/**
 * Shows the matched words of a search result in bold. The search index marks these words with `<em>`, but Hindi text
 * has no italics. `fontLevel` sets the font size.
 */
export function MatchedText({ html, fontLevel }: { html: string; fontLevel: FontLevel }) {
  const textRuns = parseHtml(html).flatMap((block) => block.textRuns);
  return (
    <Text variant={`regular.${fontLevel}`} tone="quiet">
      {textRuns.map(({ text, italic }, index) =>
        italic ? (
          <Text key={index} variant={`bold.${fontLevel}`}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}
