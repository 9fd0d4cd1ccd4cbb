import { StyleSheet } from "react-native";

import { balancedTextProps } from "../../platform/screen/balancedTextProps";
import { Text, type TextProps } from "./Text";

/** A few words in the middle of a page or a dialog: no line of them holds a single word. */
export const CentredText = ({ style, ...text }: TextProps) => (
  <Text {...balancedTextProps} {...text} style={[styles.centred, balancedTextProps.style, style]} />
);

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
