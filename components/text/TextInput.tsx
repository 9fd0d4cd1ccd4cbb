import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

import { getTextLanguageProps } from "./getTextLanguageProps";

/** Text input that ignores the system's font scaling, because the app has a text size setting of its own. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  const { accessibilityLabel, submitBehavior, multiline } = props;
  return (
    <SystemTextInput
      allowFontScaling={false}
      // React Native for Web ignores `submitBehavior`, so set `blurOnSubmit`. It must be false in a single-line input,
      // to keep the focus after Enter. It must be true in a multiline input, or Enter adds a line instead of
      // submitting.
      blurOnSubmit={submitBehavior === "submit" ? Boolean(multiline) : undefined}
      {...getTextLanguageProps(accessibilityLabel)}
      {...props}
    />
  );
}
