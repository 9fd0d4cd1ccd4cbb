import type { TextInputProps } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import type { FieldBaseProps } from "./FieldFrame";
import { FloatingLabelField } from "./FloatingLabelField";
import type { Field } from "./useForm";

interface CodeFieldProps extends Omit<TextInputProps, keyof Field>, Pick<FieldBaseProps, "success" | "alignError"> {
  field: Field;
}

/** Input for a one-time code, which phones can suggest above the keyboard. */
export function CodeField({ field, ...inputProps }: CodeFieldProps) {
  const { t } = useTranslation();
  return (
    <FloatingLabelField
      label="Enter OTP"
      placeholder={t("textinput:EnterOTP")}
      {...field}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      {...inputProps}
    />
  );
}
