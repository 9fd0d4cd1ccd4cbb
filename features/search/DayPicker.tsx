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
  /** Called when the calendar has opened, with the element above it. */
  onOpen: (box: View) => void;
}

/** A field that opens a calendar. */
export function DayPicker({ label, day, onPick, onOpen }: DayPickerProps) {
  const { language } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, minTouchSize } = useSpacing();
  const box = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const formattedDay = day ? getDateFormat(language, "short").format(day) : "";

  const handleOpen = useEffectEvent(() => box.current && onOpen(box.current));
  useEffect(() => {
    if (isOpen) handleOpen();
  }, [isOpen]);

  const pick = (picked: Date) => {
    onPick(picked);
    setIsOpen(false);
    if (box.current) moveFocus(box.current);
  };
  return (
    <View>
      <PressableOpacity
        ref={box}
        accessibilityLabel={`${label} ${formattedDay}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[
          styles.box,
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
      {isOpen ? <Calendar label={label} day={day} onPick={pick} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: "row", flexWrap: "wrap", borderWidth: 1 },
});
