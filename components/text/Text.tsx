import { Text as SystemText, type TextProps } from "react-native";

import { lineHeightFor } from "./lineHeight";

/** Every text of the app. The reader's text size is the app's own setting, so the phone's does not scale it again. */
export function Text({ style, ...props }: TextProps) {
  return <SystemText allowFontScaling={false} {...props} style={[lineHeightFor(props.children, style), style]} />;
}
