import { useId } from "react";
import { StyleSheet } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { describedBy } from "../../platform/accessibility/describedBy";
import type { Focusable } from "../../platform/accessibility/moveFocus";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { GetIcon } from "../icons/GetIcon";
import { EmptyState } from "../loading/EmptyState";
import { Sheet } from "../overlay/Sheet";
import { Press } from "../Press";
import { Text } from "../text/Text";
import { Choices, type Choice } from "./Choices";
import { FieldFrame, type FieldLook } from "./FieldFrame";
import { SearchedChoices, type SearchedBy } from "./SearchedChoices";
import { useFieldSizes } from "./useFieldSizes";

interface SelectFieldProps<Value> extends FieldLook {
  /** Also says what is chosen. */
  accessibilityLabel?: string;
  choices: readonly Choice<Value>[];
  value: Value;
  onSelect: (value: Value) => void;
  isOpen: boolean;
  onToggle: () => void;
  /** For more choices than fit on a screen. */
  search?: SearchedBy;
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
  const { space, touch } = useRhythm();
  const { fontSize } = useFieldSizes();
  const errorId = useId();
  const list = { label, choices, chosen: value, onChoose: onSelect };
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
      <Sheet visible={isOpen} title={label} onClose={onToggle} {...(search && { hasOwnScroll: true, isTall: true })}>
        {search ? (
          <SearchedChoices
            {...search}
            {...list}
            placeholder={t("textinput:Search")}
            empty={<EmptyState title={t("app:noStories")} />}
          />
        ) : (
          <Choices {...list} look="rows" />
        )}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, flexDirection: "row", alignItems: "center" },
  chosen: { flex: 1 },
});
