import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

import { voiceFor } from "./voiceFor";

/** Every text field of the app, sized like its texts. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  return <SystemTextInput allowFontScaling={false} {...voiceFor(props.accessibilityLabel)} {...props} />;
}
