import { View } from "react-native";

import { Button } from "../../../components/Button";
import { useRhythm } from "../../../theme/useRhythm";
import { ForgotPassword, type ForgotPasswordProps } from "./ForgotPassword";
import { FormPage } from "./FormPage";
import { spamHint } from "./spamHint";

interface ChangePasswordLayoutProps extends ForgotPasswordProps {
  loader: boolean;
  onCloseAuth: () => void;
}

export function ChangePasswordLayout({ loader, onCloseAuth, ...form }: ChangePasswordLayoutProps) {
  const { space } = useRhythm();
  return (
    <FormPage title="Change Password" text={spamHint} close={{ label: "close", onPress: onCloseAuth }}>
      <ForgotPassword {...form} />
      <View style={{ marginTop: space.part }}>
        <Button
          fullWidth
          value="Verify OTP"
          loader={loader}
          accessibilityHint="Select to verify OTP"
          onClick={form.onSubmit}
        />
      </View>
    </FormPage>
  );
}
