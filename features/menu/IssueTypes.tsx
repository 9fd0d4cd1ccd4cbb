import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Choices } from "../../components/form/Choices";
import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import type { useReportIssueHook } from "./useReportIssueHook";

type IssueTypesProps = Pick<ReturnType<typeof useReportIssueHook>["issueType"], "list" | "value" | "onSelect">;

/** The kinds of issue, folded up to the chosen one. The open list lies over what follows. */
export function IssueTypes({ list, value, onSelect }: IssueTypesProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  const [isOpen, setIsOpen] = useState(false);
  const chosen = list.find((kind) => kind.value === value)?.label ?? t("textinput:IssueType");
  const surface = { backgroundColor: colors.secondaryBg, borderRadius: corner.card };
  const row = [styles.row, { minHeight: touch, paddingHorizontal: space.apart }];

  return (
    <View style={styles.field}>
      <Press
        accessibilityLabel={`Issue Type: ${chosen}`}
        accessibilityHint="Shows the types to choose from"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[row, surface]}
      >
        <Text set="regular.h7">{chosen}</Text>
        {GetIcon(isOpen ? "caretup|AntDesign" : "caretdown|AntDesign", colors.NEUTRAL.neutral11, 14)}
      </Press>
      {isOpen ? (
        <View
          style={[
            styles.list,
            surface,
            { top: touch + space.close, paddingHorizontal: space.apart, borderColor: colors.NEUTRAL.neutral7 },
          ]}
        >
          <Choices
            look="rows"
            label="Issue Type"
            choices={list}
            chosen={value}
            onChoose={(kind) => {
              onSelect(kind);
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
