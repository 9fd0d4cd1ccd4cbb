import { CodeField } from "../../../components/form/CodeField";
import { FloatingLabelField } from "../../../components/form/FloatingLabelField";
import type { Field } from "../../../components/form/useForm";

export interface ForgotPasswordProps {
  otp: Field;
  password: Field;
  confirmPassword: Field;
}

const hasText = ({ value, error }: Field) => value !== "" && !error;

const newPassword = {
  placeholder: "••••••",
  isPassword: true,
  autoCorrect: false,
  autoComplete: "new-password",
  textContentType: "newPassword",
} as const;

export function ForgotPassword({ otp, password, confirmPassword }: ForgotPasswordProps) {
  return (
    <>
      <CodeField code={otp} success={hasText(otp)} accessibilityLabel="Enter Your OTP" />
      <FloatingLabelField
        {...newPassword}
        label="Enter Password"
        accessibilityLabel="Enter Your Password"
        {...password}
        success={hasText(password)}
      />
      <FloatingLabelField
        {...newPassword}
        label="Confirm Password"
        accessibilityLabel="Enter Confirm Password"
        {...confirmPassword}
        success={hasText(confirmPassword)}
      />
    </>
  );
}
