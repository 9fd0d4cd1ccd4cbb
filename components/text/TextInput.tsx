import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

import { getTextLanguageProps } from "./getTextLanguageProps";

/** Text input that ignores the system's font scaling, like `Text`. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  const { accessibilityLabel, submitBehavior, multiline } = props;
  return (
    <SystemTextInput
      allowFontScaling={false}
      // React Native for Web ignores `submitBehavior`, so set `blurOnSubmit`. In a single-line input, false keeps the
      // focus after Enter. In a multiline input, true makes Enter submit the text instead of adding a line.
      blurOnSubmit={submitBehavior === "submit" ? Boolean(multiline) : undefined}
      {...getTextLanguageProps(accessibilityLabel)}
      {...props}
    />
  );
}
