import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { moveFocus } from "../../platform/accessibility/moveFocus";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { Calendar } from "./Calendar";
import { dateFormat } from "./dateFormat";

interface DayPickerProps {
  label: string;
  day?: Date;
  onPick: (day: Date) => void;
  /** The calendar has opened below this box. */
  onOpen: (box: View) => void;
}

/** A day in a box, which opens a calendar. */
export function DayPicker({ label, day, onPick, onOpen }: DayPickerProps) {
  const { language } = useTranslation();
  const { colors } = useTheme();
  const { space, corner, touch } = useRhythm();
  const box = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const written = day ? dateFormat(language, "short").format(day) : "";

  const tellOpen = useEffectEvent(() => box.current && onOpen(box.current));
  useEffect(() => {
    if (isOpen) tellOpen();
  }, [isOpen]);

  const pick = (picked: Date) => {
    onPick(picked);
    setIsOpen(false);
    if (box.current) moveFocus(box.current);
  };
  return (
    <View>
      <Press
        ref={box}
        accessibilityLabel={`${label} ${written}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[
          styles.box,
          { minHeight: touch, gap: space.near, padding: space.apart },
          { borderColor: isOpen ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral8, borderRadius: corner.card },
        ]}
      >
        <Text set="regular.text">{label}</Text>
        {written ? (
          <Text set="bold.text" tone="accent">
            {written}
          </Text>
        ) : null}
      </Press>
      {isOpen ? <Calendar label={label} day={day} onPick={pick} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: "row", flexWrap: "wrap", borderWidth: 1 },
});
