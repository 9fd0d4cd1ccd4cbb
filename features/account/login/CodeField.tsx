import type { Ref } from "react";
import type { TextInput, TextInputProps } from "react-native";

import { FloatingLabelField } from "../../../components/FloatingLabelField";
import { useTranslation } from "../../../i18n/useTranslation";
import type { Field } from "./useField";

interface CodeFieldProps extends Omit<TextInputProps, keyof Field> {
  code: Field;
  success: boolean;
  ref?: Ref<TextInput>;
}

/** For the code from an e-mail, which phones offer above the keyboard. */
export function CodeField({ code, ...input }: CodeFieldProps) {
  const { t } = useTranslation();
  return (
    <FloatingLabelField
      label="Enter OTP"
      placeholder={t("textinput:EnterOTP")}
      {...code}
      alignError="left"
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      {...input}
    />
  );
}
