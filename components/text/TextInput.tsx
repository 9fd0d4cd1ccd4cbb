import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

/** Every text field of the app, sized like its texts. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  return <SystemTextInput allowFontScaling={false} {...props} />;
}
