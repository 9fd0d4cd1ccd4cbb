import { StyleSheet } from "react-native";

import { balancedTextProps } from "../../platform/screen/balancedTextProps";
import { Text, type TextProps } from "./Text";

/** Centred text for pages and dialogs. Browsers balance the length of its lines. */
export const CentredText = ({ style, ...textProps }: TextProps) => (
  <Text {...balancedTextProps} {...textProps} style={[styles.centred, balancedTextProps.style, style]} />
);

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
