import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { RadioGroup } from "../../components/form/RadioGroup";
import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import type { useReportIssueHook } from "./useReportIssueHook";

type IssueTypeSelectProps = Pick<ReturnType<typeof useReportIssueHook>["issueType"], "list" | "value" | "onSelect">;

/** A dropdown for the type of issue. Its list opens over the fields below. */
export function IssueTypeSelect({ list, value, onSelect }: IssueTypeSelectProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  const [isOpen, setIsOpen] = useState(false);
  const selectedLabel = list.find((issueType) => issueType.value === value)?.label ?? t("textinput:IssueType");
  const surfaceStyle = { backgroundColor: colors.secondaryBg, borderRadius: corner.card };
  const rowStyle = [styles.row, { minHeight: minTouchSize, paddingHorizontal: space.md }];

  return (
    <View style={styles.field}>
      <PressableOpacity
        accessibilityLabel={`Issue Type: ${selectedLabel}`}
        accessibilityHint="Shows the types to choose from"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[rowStyle, surfaceStyle]}
      >
        <Text variant="regular.h7">{selectedLabel}</Text>
        {GetIcon(isOpen ? "caretup|AntDesign" : "caretdown|AntDesign", colors.NEUTRAL.neutral11, 14)}
      </PressableOpacity>
      {isOpen ? (
        <View
          style={[
            styles.list,
            surfaceStyle,
            { top: minTouchSize + space.xs, paddingHorizontal: space.md, borderColor: colors.NEUTRAL.neutral7 },
          ]}
        >
          <RadioGroup
            variant="rows"
            label="Issue Type"
            options={list}
            selected={value}
            onSelect={(issueType) => {
              onSelect(issueType);
              setIsOpen(false);
            }}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { zIndex: 1 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  list: { position: "absolute", left: 0, right: 0, borderWidth: 1 },
});
