import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

import { getTextLanguageProps } from "./getTextLanguageProps";

/** Every text field of the app, sized like its texts. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  const { accessibilityLabel, submitBehavior, multiline } = props;
  return (
    <SystemTextInput
      allowFontScaling={false}
      // All that the browser knows of `submitBehavior`: a field of one line keeps the focus, one of several lines submits.
      blurOnSubmit={submitBehavior === "submit" ? Boolean(multiline) : undefined}
      {...getTextLanguageProps(accessibilityLabel)}
      {...props}
    />
  );
}
