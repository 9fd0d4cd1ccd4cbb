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
  /** Also says what is chosen. */
  accessibilityLabel?: string;
  options: readonly RadioOption<Value>[];
  value: Value;
  onSelect: (value: Value) => void;
  isOpen: boolean;
  onToggle: () => void;
  /** For more choices than fit on a screen. */
  search?: SearchFieldProps;
  editable?: boolean;
  ref?: (field: Focusable | null) => void;
}

/** A field whose content is chosen in a sheet. */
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
  const list = { label, options, selected: value, onSelect };
  const chosen = options.find((choice) => choice.value === value)?.label ?? String(value);

  return (
    <>
      <FieldFrame {...frameProps} label={label} isLabelRaised={chosen !== ""} errorId={errorId}>
        <PressableOpacity
          ref={ref}
          accessibilityLabel={chosen ? `${accessibilityLabel}: ${chosen}` : accessibilityLabel}
          aria-expanded={isOpen}
          disabled={!editable}
          {...(frameProps.error ? getDescriptionProps(errorId, frameProps.error) : undefined)}
          onPress={onToggle}
          style={[styles.control, { minHeight: minTouchSize, gap: space.sm }]}
        >
          <Text variant="medium.h8" style={[styles.chosen, { fontSize }]}>
            {chosen}
          </Text>
          {GetIcon("chevron-down|Feather", colors.NEUTRAL.neutral11, 20)}
        </PressableOpacity>
      </FieldFrame>
      <Sheet visible={isOpen} title={label} onClose={onToggle} {...(search && { hasOwnScroll: true, isTall: true })}>
        {search ? (
          <SearchableRadioGroup
            {...search}
            {...list}
            placeholder={t("textinput:Search")}
            empty={<EmptyState title={t("app:noStories")} />}
          />
        ) : (
          <RadioGroup {...list} variant="rows" />
        )}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, flexDirection: "row", alignItems: "center" },
  chosen: { flex: 1 },
});
