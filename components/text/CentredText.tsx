import { StyleSheet } from "react-native";

import { balancedText } from "../../platform/screen/balancedText";
import { Text, type TextProps } from "./Text";

/** A few words in the middle of a page or a dialog: no line of them holds a single word. */
export const CentredText = ({ style, ...text }: TextProps) => (
  <Text {...balancedText} {...text} style={[styles.centred, balancedText.style, style]} />
);

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
