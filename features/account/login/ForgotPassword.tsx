import { CodeField } from "../../../components/form/CodeField";
import { FloatingLabelField } from "../../../components/form/FloatingLabelField";
import type { Field } from "../../../components/form/useForm";

export interface ForgotPasswordProps {
  otp: Field;
  password: Field;
  confirmPassword: Field;
}

const isFilledAndValid = ({ value, error }: Field) => value !== "" && !error;

const newPasswordProps = {
  placeholder: "••••••",
  isPassword: true,
  autoCorrect: false,
  autoComplete: "new-password",
  textContentType: "newPassword",
} as const;

/** Second step after "Forgot password": the fields for the code (OTP) from the email, and for the new password. */
export function ForgotPassword({ otp, password, confirmPassword }: ForgotPasswordProps) {
  return (
    <>
      <CodeField field={otp} success={isFilledAndValid(otp)} accessibilityLabel="Enter Your OTP" />
      <FloatingLabelField
        {...newPasswordProps}
        label="Enter Password"
        accessibilityLabel="Enter Your Password"
        {...password}
        success={isFilledAndValid(password)}
      />
      <FloatingLabelField
        {...newPasswordProps}
        label="Confirm Password"
        accessibilityLabel="Enter Confirm Password"
        {...confirmPassword}
        success={isFilledAndValid(confirmPassword)}
      />
    </>
  );
}
