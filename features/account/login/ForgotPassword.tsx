import { useRef } from "react";
import { Keyboard, type TextInput } from "react-native";

import { FloatingLabelField } from "../../../components/FloatingLabelField";
import { CodeField } from "./CodeField";
import { CommonError } from "./CommonError";
import type { Field } from "./useField";

export interface ForgotPasswordProps {
  otp: Field;
  password: Field;
  confirmPassword: Field;
  commonError: string;
  onSubmit: () => void;
}

const hasText = ({ value, error }: Field) => value !== "" && !error;

export function ForgotPassword({ otp, password, confirmPassword, commonError, onSubmit }: ForgotPasswordProps) {
  const passwordField = useRef<TextInput>(null);
  const confirmationField = useRef<TextInput>(null);
  const newPassword = {
    placeholder: "••••••",
    isPassword: true,
    autoCorrect: false,
    autoComplete: "new-password",
    textContentType: "newPassword",
  } as const;

  return (
    <>
      <CodeField
        code={otp}
        success={hasText(otp)}
        accessibilityLabel="Enter Your OTP"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <FloatingLabelField
        {...newPassword}
        ref={passwordField}
        label="Enter Password"
        accessibilityLabel="Enter Your Password"
        {...password}
        success={hasText(password)}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmationField.current?.focus()}
      />
      <FloatingLabelField
        {...newPassword}
        ref={confirmationField}
        label="Confirm Password"
        accessibilityLabel="Enter Confirm Password"
        {...confirmPassword}
        success={hasText(confirmPassword)}
        returnKeyType="done"
        onSubmitEditing={() => {
          Keyboard.dismiss();
          onSubmit();
        }}
      />
      <CommonError message={commonError} />
    </>
  );
}
