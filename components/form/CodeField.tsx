import type { TextInputProps } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import type { FieldBaseProps } from "./FieldFrame";
import { FloatingLabelField } from "./FloatingLabelField";
import type { Field } from "./useForm";

interface CodeFieldProps extends Omit<TextInputProps, keyof Field>, Pick<FieldBaseProps, "success" | "alignError"> {
  code: Field;
}

/** For the code from an e-mail, which phones offer above the keyboard. */
export function CodeField({ code, ...input }: CodeFieldProps) {
  const { t } = useTranslation();
  return (
    <FloatingLabelField
      label="Enter OTP"
      placeholder={t("textinput:EnterOTP")}
      {...code}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      {...input}
    />
  );
}
