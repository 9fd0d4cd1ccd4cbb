import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import type { TextKey } from "../../i18n/TextKey";
import { useTranslation } from "../../i18n/useTranslation";
import { getGridArrowKeyProps, getTabStopProps } from "../../platform/accessibility/keyboardProps";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { getDateFormat } from "./getDateFormat";
import { createDay, getMonthDays } from "./getMonthDays";

const arrowKeyProps = getGridArrowKeyProps(7);

interface CalendarProps {
  /** Accessibility label, such as "Start date". */
  label: string;
  day?: Date;
  onPick: (day: Date) => void;
}

/** Buttons before and after the month's name. */
const monthButtons = {
  before: [
    { monthOffset: -12, icon: "chevrons-left|Feather", label: "search:previousYear" },
    { monthOffset: -1, icon: "chevron-left|Feather", label: "search:previousMonth" },
  ],
  after: [
    { monthOffset: 1, icon: "chevron-right|Feather", label: "search:nextMonth" },
    { monthOffset: 12, icon: "chevrons-right|Feather", label: "search:nextYear" },
  ],
} as const satisfies Record<string, readonly { monthOffset: number; icon: string; label: TextKey }[]>;

/** A date picker that shows one month. */
export function Calendar({ label, day: selectedDay, onPick }: CalendarProps) {
  const { t, language } = useTranslation();
  const { colors } = useTheme();
  const { corner, minTouchSize } = useSpacing();
  const [month, setMonth] = useState(() => selectedDay ?? new Date());
  const days = getMonthDays(month);
  const isSelected = (day: Date) => day.toDateString() === selectedDay?.toDateString();
  // On the web, the Tab key focuses this day, and the arrow keys move to the others.
  const tabStopDay = days.find((day) => day && isSelected(day)) ?? days.find(Boolean);

  const renderMonthButtons = (side: keyof typeof monthButtons) =>
    monthButtons[side].map(({ monthOffset, icon, label: name }) => (
      <PressableOpacity
        key={monthOffset}
        accessibilityLabel={t(name)}
        onPress={() => setMonth(createDay(month.getFullYear(), month.getMonth() + monthOffset, 1))}
        style={[styles.centre, { width: minTouchSize, height: minTouchSize }]}
      >
        {GetIcon(icon, colors.NEUTRAL.neutral12, 20)}
      </PressableOpacity>
    ));

  return (
    <View>
      <View style={styles.row}>
        {renderMonthButtons("before")}
        <Text accessibilityLiveRegion="polite" variant="semiBold.text" style={styles.month}>
          {getDateFormat(language, "month").format(month)}
        </Text>
        {renderMonthButtons("after")}
      </View>
      <View aria-hidden style={styles.row}>
        {Array.from({ length: 7 }, (_, weekday) => (
          <Text
            key={weekday}
            variant="medium.note"
            numberOfLines={1}
            tone="quiet"
            style={[styles.cell, styles.weekday]}
          >
            {getDateFormat(language, "weekday").format(createDay(2023, 0, weekday + 1))}
          </Text>
        ))}
      </View>
      <View role="radiogroup" accessibilityLabel={label} {...arrowKeyProps} style={styles.days}>
        {days.map((day, index) =>
          day ? (
            <PressableOpacity
              key={index}
              accessibilityRole="radio"
              accessibilityLabel={getDateFormat(language, "full").format(day)}
              aria-checked={isSelected(day)}
              {...getTabStopProps(day === tabStopDay)}
              onPress={() => onPick(day)}
              style={[
                styles.cell,
                styles.centre,
                { minHeight: minTouchSize, borderRadius: corner.card },
                isSelected(day) && { backgroundColor: colors.ACCENT.accent9 },
              ]}
            >
              <Text variant="regular.text" style={isSelected(day) && { color: colors.buttonText }}>
                {day.getDate()}
              </Text>
            </PressableOpacity>
          ) : (
            <View key={index} style={styles.cell} />
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  days: { flexDirection: "row", flexWrap: "wrap" },
  month: { flex: 1, textAlign: "center" },
  cell: { width: `${100 / 7}%` },
  weekday: { textAlign: "center" },
  centre: { alignItems: "center", justifyContent: "center" },
});
