import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import type { TextKey } from "../../i18n/TextKey";
import { useTranslation } from "../../i18n/useTranslation";
import { arrowsLeadIn, tabStop } from "../../platform/accessibility/keys";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { dateFormat } from "./dateFormat";
import { dayOf, monthDays } from "./monthDays";

const weekKeys = arrowsLeadIn(7);

interface CalendarProps {
  /** What is chosen here. */
  label: string;
  day?: Date;
  onPick: (day: Date) => void;
}

/** The steps around a month's name. */
const steps = {
  before: [
    { months: -12, icon: "chevrons-left|Feather", label: "search:previousYear" },
    { months: -1, icon: "chevron-left|Feather", label: "search:previousMonth" },
  ],
  after: [
    { months: 1, icon: "chevron-right|Feather", label: "search:nextMonth" },
    { months: 12, icon: "chevrons-right|Feather", label: "search:nextYear" },
  ],
} as const satisfies Record<string, readonly { months: number; icon: string; label: TextKey }[]>;

/** A month to pick a day from, in the language of the edition. */
export function Calendar({ label, day: chosen, onPick }: CalendarProps) {
  const { t, language } = useTranslation();
  const { colors } = useTheme();
  const { corner, touch } = useRhythm();
  const [month, setMonth] = useState(() => chosen ?? new Date());
  const days = monthDays(month);
  const isChosen = (day: Date) => day.toDateString() === chosen?.toDateString();
  const stop = days.find((day) => day && isChosen(day)) ?? days.find(Boolean);

  const stepsTo = (side: keyof typeof steps) =>
    steps[side].map(({ months, icon, label: name }) => (
      <Press
        key={months}
        accessibilityLabel={t(name)}
        onPress={() => setMonth(dayOf(month.getFullYear(), month.getMonth() + months, 1))}
        style={[styles.centre, { width: touch, height: touch }]}
      >
        {GetIcon(icon, colors.NEUTRAL.neutral12, 20)}
      </Press>
    ));

  return (
    <View>
      <View style={styles.row}>
        {stepsTo("before")}
        <Text accessibilityLiveRegion="polite" set="semiBold.text" style={styles.month}>
          {dateFormat(language, "month").format(month)}
        </Text>
        {stepsTo("after")}
      </View>
      <View aria-hidden style={styles.row}>
        {Array.from({ length: 7 }, (_, weekday) => (
          <Text key={weekday} set="medium.note" numberOfLines={1} tone="quiet" style={[styles.cell, styles.weekday]}>
            {dateFormat(language, "weekday").format(dayOf(2023, 0, weekday + 1))}
          </Text>
        ))}
      </View>
      <View role="radiogroup" accessibilityLabel={label} {...weekKeys} style={styles.days}>
        {days.map((day, index) =>
          day ? (
            <Press
              key={index}
              accessibilityRole="radio"
              accessibilityLabel={dateFormat(language, "full").format(day)}
              aria-checked={isChosen(day)}
              {...tabStop(day === stop)}
              onPress={() => onPick(day)}
              style={[
                styles.cell,
                styles.centre,
                { minHeight: touch, borderRadius: corner.card },
                isChosen(day) && { backgroundColor: colors.ACCENT.accent9 },
              ]}
            >
              <Text set="regular.text" style={isChosen(day) && { color: colors.buttonText }}>
                {day.getDate()}
              </Text>
            </Press>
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
