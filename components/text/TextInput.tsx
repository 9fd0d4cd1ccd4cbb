import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

import { getTextLanguageProps } from "./getTextLanguageProps";

/** Text input that ignores the system's font scaling, like `Text`. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  const { accessibilityLabel, submitBehavior, multiline } = props;
  return (
    <SystemTextInput
      allowFontScaling={false}
      // Browsers only support `blurOnSubmit`: false keeps the focus in a single-line input, true makes Enter submit a
      // multiline one.
      blurOnSubmit={submitBehavior === "submit" ? Boolean(multiline) : undefined}
      {...getTextLanguageProps(accessibilityLabel)}
      {...props}
    />
  );
}
