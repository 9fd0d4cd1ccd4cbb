import { useId } from "react";
import { StyleSheet } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { getDescriptionProps } from "../../platform/accessibility/getDescriptionProps";
import type { Focusable } from "../../platform/accessibility/moveFocus";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { GetIcon } from "../icons/GetIcon";
import { EmptyState } from "../loading/EmptyState";
import { Sheet } from "../overlay/Sheet";
import { Text } from "../text/Text";
import { FieldFrame, type FieldBaseProps } from "./FieldFrame";
import { RadioGroup, type RadioOption } from "./RadioGroup";
import { SearchableRadioGroup, type SearchFieldProps } from "./SearchableRadioGroup";
import { useFieldSizes } from "./useFieldSizes";

interface SelectFieldProps<Value> extends FieldBaseProps {
  /** Defaults to `label`. Screen readers also announce the selected option. */
  accessibilityLabel?: string;
  options: readonly RadioOption<Value>[];
  value: Value;
  onSelect: (value: Value) => void;
  isOpen: boolean;
  onToggle: () => void;
  /** Adds a search field, for long lists. */
  search?: SearchFieldProps;
  editable?: boolean;
  ref?: (field: Focusable | null) => void;
}

/** Form field whose value is selected in a bottom sheet. */
export function SelectField<Value extends string | number>({
  label,
  accessibilityLabel = label,
  options,
  value,
  onSelect,
  isOpen,
  onToggle,
  search,
  editable = true,
  ref,
  ...frameProps
}: SelectFieldProps<Value>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space, minTouchSize } = useSpacing();
  const { fontSize } = useFieldSizes();
  const errorId = useId();
  const radioGroupProps = { label, options, selected: value, onSelect };
  const selectedLabel = options.find((option) => option.value === value)?.label ?? String(value);

  return (
    <>
      <FieldFrame {...frameProps} label={label} isLabelRaised={selectedLabel !== ""} errorElementId={errorId}>
        <PressableOpacity
          ref={ref}
          accessibilityLabel={selectedLabel ? `${accessibilityLabel}: ${selectedLabel}` : accessibilityLabel}
          aria-expanded={isOpen}
          disabled={!editable}
          {...(frameProps.error ? getDescriptionProps(errorId, frameProps.error) : undefined)}
          onPress={onToggle}
          style={[styles.button, { minHeight: minTouchSize, gap: space.sm }]}
        >
          <Text variant="medium.h8" style={[styles.value, { fontSize }]}>
            {selectedLabel}
          </Text>
          {GetIcon("chevron-down|Feather", colors.NEUTRAL.neutral11, 20)}
        </PressableOpacity>
      </FieldFrame>
      <Sheet visible={isOpen} title={label} onClose={onToggle} {...(search && { hasNoScrollView: true, isTall: true })}>
        {search ? (
          <SearchableRadioGroup
            {...search}
            {...radioGroupProps}
            placeholder={t("textinput:Search")}
            emptyState={<EmptyState title={t("app:noStories")} />}
          />
        ) : (
          <RadioGroup {...radioGroupProps} variant="rows" />
        )}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, flexDirection: "row", alignItems: "center" },
  value: { flex: 1 },
});
