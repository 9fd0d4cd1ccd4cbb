import { Image, StyleSheet, View, type ImageSourcePropType } from "react-native";

import { PressableOpacity } from "../../../components/PressableOpacity";
import { Text } from "../../../components/text/Text";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";

const providerLogos = {
  google: require("../../../src/assets/icons/google_logo.png") as ImageSourcePropType,
  facebook: require("../../../src/assets/icons/fb_logo.png") as ImageSourcePropType,
  apple: require("../../../src/assets/icons/apple_logo.png") as ImageSourcePropType,
  appleOnDark: require("../../../src/assets/icons/apple.png") as ImageSourcePropType,
};

interface SocialButtonProps {
  name: "Google" | "Facebook" | "Apple";
  logo: ImageSourcePropType;
  hint?: string;
  disabled: boolean;
  onPress: () => void;
}

function SocialButton({ name, logo, hint, disabled, onPress }: SocialButtonProps) {
  const { colors } = useTheme();
  const { space, corner, scale } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel={`Sign in with ${name}`}
      accessibilityHint={hint}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.button,
        { borderRadius: corner.card, borderColor: colors.NEUTRAL.neutral7, gap: space.sm, padding: space.sm },
        disabled && styles.disabled,
      ]}
    >
      <Image source={logo} aria-hidden style={{ width: scale(22), height: scale(22) }} />
      <Text variant="semiBold.text" style={styles.text}>{`Continue with ${name}`}</Text>
    </PressableOpacity>
  );
}

export interface SocialButtonsProps {
  onGoogleSignIn: () => void;
  onFacebookSignIn: () => void;
  onAppleSignIn: () => void;
  isAppleAuthSupported: boolean;
  /** True while a social login is in progress, or while any login is being completed. Disables the buttons. */
  socialAuthLoader: boolean;
}

/** Buttons for social login, with a divider to the email form below. */
export function SocialButtons({
  onGoogleSignIn,
  onFacebookSignIn,
  onAppleSignIn,
  isAppleAuthSupported,
  socialAuthLoader,
}: SocialButtonsProps) {
  const { colors, isDark } = useTheme();
  const { space } = useSpacing();
  const divider = <View style={[styles.dividerLine, { backgroundColor: colors.NEUTRAL.neutral6 }]} />;

  return (
    <View style={{ gap: space.md, marginTop: space.xl }}>
      <SocialButton
        name="Google"
        logo={providerLogos.google}
        hint="signs in with Google"
        disabled={socialAuthLoader}
        onPress={onGoogleSignIn}
      />
      <SocialButton
        name="Facebook"
        logo={providerLogos.facebook}
        disabled={socialAuthLoader}
        onPress={onFacebookSignIn}
      />
      {isAppleAuthSupported ? (
        <SocialButton
          name="Apple"
          logo={isDark ? providerLogos.appleOnDark : providerLogos.apple}
          hint="signs in with Apple"
          disabled={socialAuthLoader}
          onPress={onAppleSignIn}
        />
      ) : null}
      <View style={[styles.orDivider, { gap: space.md, marginTop: space.sm }]}>
        {divider}
        <Text accessibilityLabel="OR" variant="medium.note" tone="quiet">
          OR
        </Text>
        {divider}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", minHeight: 52, borderWidth: 1 },
  disabled: { opacity: 0.45 },
  text: { flexShrink: 1 },
  orDivider: { flexDirection: "row", alignItems: "center" },
  dividerLine: { flex: 1, height: 1 },
});
