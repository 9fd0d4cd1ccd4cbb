import { StyleSheet, View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { ToggleRow, type ToggleRowProps } from "./ToggleRow";

/** Checkbox for a value that is submitted with a form. For settings that change immediately, use `Switch`. */
export function CheckBox(props: ToggleRowProps) {
  const { colors } = useTheme();
  const { corner, scale } = useSpacing();
  const boxStyle = props.isOn
    ? { backgroundColor: colors.red, borderColor: colors.red }
    : { borderColor: colors.black };
  const control = (
    <View style={[styles.box, { width: scale(22), height: scale(22), borderRadius: corner.small }, boxStyle]}>
      {props.isOn ? GetIcon("check|Feather", colors.white, 16) : null}
    </View>
  );
  return <ToggleRow {...props} role="checkbox" control={control} />;
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, alignItems: "center", justifyContent: "center" },
});
