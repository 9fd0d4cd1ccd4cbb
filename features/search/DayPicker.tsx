import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { moveFocus } from "../../platform/accessibility/moveFocus";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { Calendar } from "./Calendar";
import { getDateFormat } from "./getDateFormat";

interface DayPickerProps {
  label: string;
  day?: Date;
  onPick: (day: Date) => void;
  /** Called with this field when its calendar has opened, so that the parent can scroll to the field. */
  onOpen: (field: View) => void;
}

/** A field that opens a calendar. */
export function DayPicker({ label, day, onPick, onOpen }: DayPickerProps) {
  const { language } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  const fieldRef = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const formattedDay = day ? getDateFormat(language, "short").format(day) : "";

  const handleOpen = useEffectEvent(() => fieldRef.current && onOpen(fieldRef.current));
  useEffect(() => {
    if (isOpen) handleOpen();
  }, [isOpen]);

  const pickDay = (pickedDay: Date) => {
    onPick(pickedDay);
    setIsOpen(false);
    if (fieldRef.current) moveFocus(fieldRef.current);
  };
  return (
    <View>
      <PressableOpacity
        ref={fieldRef}
        accessibilityLabel={`${label} ${formattedDay}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[
          styles.field,
          { minHeight: minTouchSize, gap: space.sm, padding: space.md },
          { borderColor: isOpen ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral8, borderRadius: corner.card },
        ]}
      >
        <Text variant="regular.text">{label}</Text>
        {formattedDay ? (
          <Text variant="bold.text" tone="accent">
            {formattedDay}
          </Text>
        ) : null}
      </PressableOpacity>
      {isOpen ? <Calendar label={label} day={day} onPick={pickDay} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", flexWrap: "wrap", borderWidth: 1 },
});
