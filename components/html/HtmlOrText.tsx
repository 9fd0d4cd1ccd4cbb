import type { ComponentProps } from "react";

import { isHtml } from "../../data/utilities/texts";
import { Text } from "../text/Text";
import { HtmlText } from "./HtmlText";

/** A text from outside that may hold markup. Without it the text keeps its lines. */
export const HtmlOrText = ({ html, ...props }: ComponentProps<typeof HtmlText>) =>
  isHtml(html) ? <HtmlText html={html} {...props} /> : <Text style={props.htmlStyles.text}>{html}</Text>;
