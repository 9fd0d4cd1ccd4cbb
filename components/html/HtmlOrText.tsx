import type { ComponentProps } from "react";

import { isHtml } from "../../data/utilities/texts";
import { Text } from "../text/Text";
import { HtmlText } from "./HtmlText";

const blockTagPattern = /<(p|br|div|ul|ol|li|blockquote|h\d)\b/i;

/** Converts line breaks to `<br>` in texts without block tags, because HTML would ignore the line breaks. */
const convertLineBreaks = (html: string) => (blockTagPattern.test(html) ? html : html.replaceAll("\n", "<br>"));

/** Renders HTML, or plain text with its line breaks. */
export const HtmlOrText = ({ html, ...props }: ComponentProps<typeof HtmlText>) =>
  isHtml(html) ? (
    <HtmlText html={convertLineBreaks(html)} {...props} />
  ) : (
    <Text style={props.htmlStyles.text}>{html}</Text>
  );
