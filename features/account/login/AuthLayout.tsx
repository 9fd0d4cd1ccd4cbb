import { StyleSheet, View } from "react-native";

import { Button } from "../../../components/Button";
import { Logo } from "../../../components/header/Logo";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { isSubscriberOnly } from "../../../data/config/features";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTextLevels } from "../../../theme/useTextLevels";
import { FormPage } from "./FormPage";
import { SignUpLayout, type SignUpLayoutProps } from "./SignUpLayout";
import { SocialButtons, type SocialButtonsProps } from "./SocialButtons";
import type { AuthType } from "./useLoginRegisterHook";

/** What each mode is called, what sends it, and the fields that have to be right before. */
const modes = {
  Login: { title: "auth:LoginOrCreateAccount", button: "Continue", needs: ["email"] },
  EmailLogin: { title: "auth:EnterPassword", button: "Login", needs: ["email", "password"] },
  Signup: { title: "auth:CreateYourAccount", button: "Create Your Account", needs: ["name", "email", "password"] },
  ForgotPassword: { title: "auth:ForgotPassword", button: "Submit", needs: ["email"] },
} as const;

interface AuthLayoutProps extends SignUpLayoutProps, SocialButtonsProps {
  onSetAuthType: (type: AuthType) => void;
  onCloseAuth: () => void;
}

function TextLink({ value, onPress }: { value: string; onPress: () => void }) {
  const levels = useTextLevels();
  const { touch } = useRhythm();
  return (
    <Press accessibilityLabel={value} onPress={onPress} style={[styles.link, { minHeight: touch }]}>
      <Text set={`semiBold.${levels.text}`} tone="accent">
        {value}
      </Text>
    </Press>
  );
}

/** The login in each of its modes. */
export function AuthLayout({ onSetAuthType, onCloseAuth, ...form }: AuthLayoutProps) {
  const { authType, onSubmit, socialAuthLoader } = form;
  const { t, language } = useTranslation();
  const levels = useTextLevels();
  const { space } = useRhythm();
  const { title, button, needs } = modes[authType];
  const isStart = authType === "Login";
  const isClosable =
    !socialAuthLoader && (!isSubscriberOnly || authType === "EmailLogin" || authType === "ForgotPassword");
  const haveAccount = (
    <Text set={`regular.${levels.text}`} tone="quiet">
      Already have an account ?
    </Text>
  );

  return (
    <FormPage
      title={t(title)}
      mark={<Logo language={language} height={34} />}
      close={isClosable && { label: "Close Authentication Modal", onPress: onCloseAuth }}
    >
      {isStart ? <SocialButtons {...form} /> : null}
      <SignUpLayout {...form} />
      <View style={{ marginTop: space.part }}>
        <Button
          fullWidth
          border
          value={button}
          disabled={needs.some((field) => !form[field].value || form[field].error)}
          accessibilityHint="Takes you to the next screen with credentials"
          onClick={onSubmit}
        />
      </View>
      {isStart && !isSubscriberOnly ? (
        <View style={styles.links}>
          <TextLink value="Create New Account" onPress={() => onSetAuthType("Signup")} />
          <View style={[styles.row, { columnGap: space.near }]}>
            {haveAccount}
            <TextLink value="Forgot Password" onPress={() => onSetAuthType("ForgotPassword")} />
          </View>
        </View>
      ) : null}
      {authType === "Signup" ? (
        <View style={[styles.row, { columnGap: space.near }]}>
          {haveAccount}
          <TextLink value="Login Here" onPress={() => onSetAuthType("Login")} />
        </View>
      ) : null}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  links: { alignItems: "center" },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "center" },
  link: { justifyContent: "center" },
});
