import { parseHtml } from "../../components/html/parseHtml";
import { Text } from "../../components/text/Text";
import type { Level } from "../../theme/typography";

/** A text of the index in which the matched words stand out, in every script: Devanagari has no slanted letters. */
export function MatchedText({ html, level }: { html: string; level: Level }) {
  const runs = parseHtml(html).flatMap((block) => block.runs);
  return (
    <Text variant={`regular.${level}`} tone="quiet">
      {runs.map(({ text, italic }, index) =>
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
