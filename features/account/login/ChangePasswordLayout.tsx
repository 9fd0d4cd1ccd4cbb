import { FormPage } from "../../../components/form/FormPage";
import { ForgotPassword, type ForgotPasswordProps } from "./ForgotPassword";
import { spamHint } from "./spamHint";

interface ChangePasswordLayoutProps extends ForgotPasswordProps {
  /** Error that doesn't belong to a single field. */
  commonError: string;
  onSubmit: () => void;
  loader: boolean;
  onCloseAuth: () => void;
}

export function ChangePasswordLayout({
  commonError,
  onSubmit,
  loader,
  onCloseAuth,
  ...fields
}: ChangePasswordLayoutProps) {
  return (
    <FormPage
      title="Change Password"
      text={spamHint}
      closeButton={{ label: "close", onPress: onCloseAuth }}
      error={commonError}
      button={{ value: "Verify OTP", loader, accessibilityHint: "Select to verify OTP", onClick: onSubmit }}
    >
      <ForgotPassword {...fields} />
    </FormPage>
  );
}
