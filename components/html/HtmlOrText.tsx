import type { ComponentProps } from "react";

import { isHtml } from "../../data/utilities/texts";
import { Text } from "../text/Text";
import { HtmlText } from "./HtmlText";
import { convertLineBreaks } from "./convertLineBreaks";

/** Renders HTML, or plain text with its line breaks. */
export const HtmlOrText = ({ html, ...props }: ComponentProps<typeof HtmlText>) =>
  isHtml(html) ? (
    <HtmlText html={convertLineBreaks(html)} {...props} />
  ) : (
    <Text style={props.htmlStyles.text}>{html}</Text>
  );
