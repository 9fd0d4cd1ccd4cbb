import {
  Image,
  Pressable,
  StyleSheet,
  View,
  type AccessibilityRole,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
} from "react-native";

import { isTablet } from "../platform/device/isTablet";
import { getLegibleColor } from "../theme/contrast";
import { useFontStyleHooks } from "../theme/useFontStyleHooks";
import { useSpacing } from "../theme/useSpacing";
import { useTheme } from "../theme/useTheme";
import { useWindowSizes } from "../theme/useWindowSizes";
import { ActivityIndicator } from "./ActivityIndicator";
import { Text } from "./text/Text";
import { getTextLanguageProps } from "./text/getTextLanguageProps";

export interface ButtonProps {
  /** Visible label. */
  value: string;
  onClick?: () => void;
  disabled?: boolean;
  /** Replaces the label with a spinner and ignores presses. */
  loader?: boolean;
  /** Colour of the spinner on the button. The button itself always uses the colours of the palette. */
  btnColor?: string;
  /** For buttons that fill the width of the screen: makes the button taller and its text larger. */
  fullWidth?: boolean;
  /** True for regular instead of bold text. Only for buttons with `fullWidth`. */
  lightFont?: boolean;
  border?: boolean;
  icon?: ImageSourcePropType;
  /** Width of the button in per cent of the window width, not in points. */
  btnWidth?: number;
  /** True for more horizontal padding. */
  padding?: boolean;
  noRadius?: boolean;
  /** True for a minimum height of 10 % of the window width. */
  height?: boolean;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  accessibilityHint?: string;
}

export function Button(props: ButtonProps) {
  const {
    value,
    onClick,
    disabled = false,
    loader = false,
    btnColor,
    fullWidth,
    lightFont,
    border,
    icon,
    btnWidth,
  } = props;
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { corner } = useSpacing();
  const { typography } = useFontStyleHooks();

  const minHeightIfFullWidth = isTablet ? wp(10) : isLandscape ? 60 : 52;
  const minHeight = props.height ? wp(10) : fullWidth ? minHeightIfFullWidth : wp(isLandscape ? 5 : 8);
  const fontSizeIfFullWidth = wp(isTablet && lightFont ? 3.8 : 4.3);
  const labelStyle = fullWidth ? typography[lightFont ? "regular" : "bold"].h6 : typography.bold.h8;
  const labelColor = getLegibleColor(colors.ACCENT.accent9, colors.buttonText, colors);
  const getFillColor = (pressed: boolean) =>
    disabled ? colors.NEUTRAL.neutral3 : pressed ? colors.ACCENT.accent10 : colors.ACCENT.accent9;

  return (
    <Pressable
      disabled={disabled}
      onPress={() => loader || onClick?.()}
      accessibilityRole={props.accessibilityRole ?? "button"}
      accessibilityLabel={props.accessibilityLabel ?? value}
      accessibilityHint={props.accessibilityHint}
      {...getTextLanguageProps(props.accessibilityLabel ?? value)}
      aria-disabled={disabled}
      aria-busy={loader}
      style={{ paddingVertical: isLandscape ? 5 : 10, width: btnWidth ? wp(btnWidth) : undefined }}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.box,
            {
              minHeight,
              paddingHorizontal: wp(props.padding ? 6 : 1.3),
              borderRadius: props.noRadius ? 0 : fullWidth ? corner.card : corner.small,
              backgroundColor: getFillColor(pressed && !loader),
            },
            border && { borderWidth: 1, borderColor: disabled ? colors.NEUTRAL.neutral7 : colors.ACCENT.accent11 },
          ]}
        >
          {icon ? (
            <Image
              source={icon}
              accessibilityRole="image"
              aria-hidden
              style={{ width: wp(5), height: wp(5), marginRight: wp(2) }}
            />
          ) : null}
          <View style={styles.label}>
            <Text
              role="none"
              // Hidden, not removed, so that the button keeps its width.
              aria-hidden={loader}
              style={[
                labelStyle,
                styles.text,
                { fontSize: isLandscape ? wp(2) : fullWidth ? fontSizeIfFullWidth : wp(3.3) },
                { color: disabled ? colors.NEUTRAL.neutral11 : labelColor, opacity: loader ? 0 : 1 },
                props.textStyle,
              ]}
            >
              {value}
            </Text>
            {loader ? <ActivityIndicator color={btnColor ?? colors.white} containerStyle={styles.spinner} /> : null}
          </View>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", justifyContent: "center", paddingVertical: 4 },
  label: { flexShrink: 1, justifyContent: "center" },
  text: { textAlign: "center" },
  spinner: { position: "absolute", alignSelf: "center" },
});
