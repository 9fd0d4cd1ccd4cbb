import { Text as SystemText, type TextProps } from "react-native";

import { lineHeightFor } from "./lineHeight";
import { voiceFor } from "./voiceFor";

/** Every text of the app. The reader's text size is the app's own setting, so the phone's does not scale it again. */
export function Text({ style, ...props }: TextProps) {
  return (
    <SystemText
      allowFontScaling={false}
      // A heading is one within its page, unless it says that it names the page.
      aria-level={props.accessibilityRole === "header" ? 2 : undefined}
      {...voiceFor(props.accessibilityLabel ?? props.children)}
      {...props}
      style={[lineHeightFor(props.children, style), style]}
    />
  );
}
