import { useEffect, useState, type Ref } from "react";
import {
  Animated,
  Image,
  StyleSheet,
  View,
  type TextInput as SystemTextInput,
  type TextInputProps,
} from "react-native";

import { isTablet } from "../platform/device/isTablet";
import { nativeAnimations } from "../platform/screen/nativeAnimations";
import { dyslexiaFonts } from "../theme/typography";
import { useFontStyleHooks } from "../theme/useFontStyleHooks";
import { useMotionOff } from "../theme/useMotionOff";
import { useRhythm } from "../theme/useRhythm";
import { useTheme } from "../theme/useTheme";
import { useWindowSizes } from "../theme/useWindowSizes";
import { ErrorText } from "./ErrorText";
import { GetIcon } from "./icons/GetIcon";
import { Press } from "./Press";
import { Text } from "./text/Text";
import { TextInput } from "./text/TextInput";

const eyes = {
  light: {
    hide: require("../src/assets/icons/hide_eye_black.png"),
    show: require("../src/assets/icons/show_eye_black.png"),
  },
  dark: { hide: require("../src/assets/icons/hide_white.png"), show: require("../src/assets/icons/show_white.png") },
};

interface FloatingLabelFieldProps extends Omit<TextInputProps, "onChange"> {
  label: string;
  onChange?: (text: string) => void;
  isPassword?: boolean;
  showPassword?: boolean;
  showTogglePassword?: boolean;
  onTogglePassword?: () => void;
  error?: string | null;
  success?: boolean | string;
  /** Only the look; `editable` decides whether it can be changed. */
  disabled?: boolean;
  /** Keeps the label above the field. */
  staticLabel?: boolean;
  /** For a field on a panel of its own colour. */
  leftAllign?: boolean;
  alignError?: "left" | "center" | "right";
  /** Stands closer to what is above. */
  marginBottom?: boolean;
  ref?: Ref<SystemTextInput>;
}

/** A text field whose label lies in it while it is empty, and on its upper edge else. */
export function FloatingLabelField({
  label,
  value,
  placeholder,
  onChange,
  onFocus,
  onBlur,
  isPassword,
  showPassword,
  showTogglePassword,
  onTogglePassword,
  error,
  success,
  disabled,
  staticLabel,
  leftAllign,
  alignError = "right",
  marginBottom,
  style,
  ...input
}: FloatingLabelFieldProps) {
  const { colors, isDark } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { currFonts, typography } = useFontStyleHooks();
  const { space, corner, touch } = useRhythm();
  const isMotionOff = useMotionOff();
  const [isFocused, setIsFocused] = useState(false);

  const isRaised = isFocused || Boolean(value) || Boolean(staticLabel);
  const [raised] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  useEffect(() => {
    const move = Animated.timing(raised, {
      toValue: isRaised ? 1 : 0,
      duration: isMotionOff ? 0 : 140,
      useNativeDriver: nativeAnimations,
    });
    move.start();
    return () => move.stop();
  }, [raised, isRaised, isMotionOff]);

  const fontSize = wp(isLandscape ? 2.5 : 3.3);
  const line = Math.round(fontSize * 1.6);
  const minHeight = wp(isTablet ? 10 : isLandscape ? 11 : 13.9);
  const eye = eyes[isDark ? "dark" : "light"][showPassword ? "hide" : "show"];
  const top = marginBottom ? 6 : isTablet ? 5 : isLandscape ? 6 : 10;
  const ring = isFocused && {
    outlineStyle: "solid" as const,
    outlineWidth: 2,
    outlineColor: error ? colors.red : colors.ACCENT.accent8,
  };

  return (
    <View style={{ marginTop: wp(top) }}>
      <View
        style={[
          styles.box,
          {
            minHeight,
            borderRadius: corner.card,
            paddingHorizontal: wp(5.2),
            backgroundColor: colors.white,
            borderColor: error ? colors.red : "#A6A6A6",
          },
          ring,
        ]}
      >
        <TextInput
          autoCapitalize="none"
          accessibilityLabel={label}
          aria-invalid={Boolean(error)}
          {...input}
          value={value}
          placeholder={isRaised ? placeholder : undefined}
          placeholderTextColor={colors.NEUTRAL.neutral11}
          secureTextEntry={isPassword && !showPassword}
          onChangeText={onChange}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.input,
            {
              minHeight: touch,
              fontSize,
              fontFamily: currFonts === dyslexiaFonts ? currFonts.regular : currFonts.medium,
            },
            { color: disabled ? "grey" : error ? colors.red : colors.black },
            input.multiline && {
              paddingTop: (minHeight - line) / 2,
              paddingBottom: space.near,
              textAlignVertical: "top",
            },
            style,
          ]}
        />
        <Animated.View
          pointerEvents="none"
          aria-hidden
          style={[
            styles.label,
            {
              left: wp(leftAllign ? 5.2 : 4.2),
              paddingHorizontal: wp(1),
              backgroundColor: isRaised ? (leftAllign ? colors.secondaryBg : colors.white) : undefined,
            },
            {
              transform: [
                {
                  translateY: raised.interpolate({
                    inputRange: [0, 1],
                    outputRange: [(minHeight - line) / 2 - 1, -line / 2 - 1],
                  }),
                },
              ],
            },
          ]}
        >
          <Text
            numberOfLines={1}
            style={{
              fontSize,
              lineHeight: line,
              fontFamily: currFonts.semiBold,
              color: error ? colors.red : "#6E6E6E",
            }}
          >
            {label}
          </Text>
        </Animated.View>
        {showTogglePassword ? (
          <Press
            accessibilityLabel="Toggle password visibility"
            onPress={onTogglePassword}
            style={[styles.eye, { minHeight: touch }]}
          >
            <Image source={eye} resizeMode="contain" style={{ width: 44, height: wp(6) }} />
          </Press>
        ) : null}
        {error || success ? (
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={error ? "Enter correct email" : "Correct email entered"}
          >
            {error
              ? GetIcon("cancel|MaterialIcons", colors.DANGER.danger8, wp(7.5))
              : GetIcon("checkcircle|AntDesign", colors.SUCCESS.success11, 30)}
          </View>
        ) : null}
      </View>
      <ErrorText
        isPolite
        message={error}
        // A short one lies in the gap to the next field; only a longer one moves what follows.
        style={[
          typography.medium[isTablet ? "h9" : "h8"],
          { textAlign: alignError, marginTop: space.close, marginBottom: -line - space.close },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", borderWidth: 1 },
  input: { flex: 1, minWidth: 0, padding: 0, outlineWidth: 0 },
  label: { position: "absolute", top: 0, maxWidth: "90%" },
  eye: { justifyContent: "center" },
});
