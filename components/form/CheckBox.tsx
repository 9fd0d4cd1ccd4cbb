import { StyleSheet, View } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { OnOff, type OnOffProps } from "./OnOff";

/** Says yes to something that is sent with the form. */
export function CheckBox(props: OnOffProps) {
  const { colors } = useTheme();
  const { corner } = useRhythm();
  const look = props.isOn ? { backgroundColor: colors.red, borderColor: colors.red } : { borderColor: colors.black };
  const mark = (
    <View style={[styles.box, { borderRadius: corner.small }, look]}>
      {props.isOn ? GetIcon("check|Feather", colors.white, 16) : null}
    </View>
  );
  return <OnOff {...props} role="checkbox" mark={mark} />;
}

const styles = StyleSheet.create({
  box: { width: 22, height: 22, borderWidth: 1, alignItems: "center", justifyContent: "center" },
});
