import { useId } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { describedBy } from "../../platform/accessibility/describedBy";
import type { Focusable } from "../../platform/accessibility/moveFocus";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { GetIcon } from "../icons/GetIcon";
import { Sheet } from "../overlay/Sheet";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { Choices, type Choice } from "./Choices";
import { FieldFrame, type FieldLook } from "./FieldFrame";
import { FloatingLabelField } from "./FloatingLabelField";
import { useFieldSizes } from "./useFieldSizes";

interface SelectFieldProps<Value> extends FieldLook {
  /** Also says what is chosen. */
  accessibilityLabel?: string;
  choices: readonly Choice<Value>[];
  value: Value;
  onSelect: (value: Value) => void;
  isOpen: boolean;
  onToggle: () => void;
  /** For more choices than fit on a screen. The caller narrows them down. */
  search?: { value: string; onChange: (text: string) => void };
  editable?: boolean;
  ref?: (field: Focusable | null) => void;
}

/** A field whose content is chosen in a sheet. */
export function SelectField<Value extends string | number>({
  label,
  accessibilityLabel = label,
  choices,
  value,
  onSelect,
  isOpen,
  onToggle,
  search,
  editable = true,
  ref,
  ...look
}: SelectFieldProps<Value>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { height } = useWindowSizes();
  const { space, touch } = useRhythm();
  const { fontSize } = useFieldSizes();
  const errorId = useId();
  const chosen = choices.find((choice) => choice.value === value)?.label ?? String(value);

  return (
    <>
      <FieldFrame {...look} label={label} isRaised={chosen !== ""} errorId={errorId}>
        <Press
          ref={ref}
          accessibilityLabel={chosen ? `${accessibilityLabel}: ${chosen}` : accessibilityLabel}
          aria-expanded={isOpen}
          disabled={!editable}
          {...(look.error ? describedBy(errorId, look.error) : undefined)}
          onPress={onToggle}
          style={[styles.control, { minHeight: touch, gap: space.near }]}
        >
          <Text set="medium.h8" style={[styles.chosen, { fontSize }]}>
            {chosen}
          </Text>
          {GetIcon("chevron-down|Feather", colors.NEUTRAL.neutral11, 20)}
        </Press>
      </FieldFrame>
      <Sheet visible={isOpen} title={label} onClose={onToggle} hasOwnScroll>
        <View style={search && { height: height * 0.7, flexShrink: 1 }}>
          {search ? (
            <View style={{ paddingHorizontal: space.edge, paddingBottom: space.apart, marginTop: -space.apart }}>
              <FloatingLabelField marginBottom label={t("textinput:Search")} autoCorrect={false} {...search} />
            </View>
          ) : null}
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingHorizontal: space.edge }}>
            <Choices look="rows" label={label} choices={choices} chosen={value} onChoose={onSelect} />
            {choices.length ? null : (
              <Text set="regular.h7" tone="quiet">
                {t("app:noStories")}
              </Text>
            )}
          </ScrollView>
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, flexDirection: "row", alignItems: "center" },
  chosen: { flex: 1 },
});
