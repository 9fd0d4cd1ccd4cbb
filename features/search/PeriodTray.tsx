import { useRef } from "react";
import { ScrollView, View } from "react-native";

import { Choices } from "../../components/form/Choices";
import { useTranslation } from "../../i18n/useTranslation";
import { useMotionOff } from "../../theme/useMotionOff";
import { useRhythm } from "../../theme/useRhythm";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { DayPicker } from "./DayPicker";
import { periods, type Period, type SearchFilters } from "./searchFilters";

const choices = Object.entries(periods).map(([value, label]) => ({ value: value as Period, label }));
const ends = ["startDate", "endDate"] as const;

interface PeriodTrayProps {
  label: string;
  filters: SearchFilters;
  onChange: (changed: Partial<SearchFilters>) => void;
}

/** How long ago the stories may have been published, or between which days. */
export function PeriodTray({ label, filters, onChange }: PeriodTrayProps) {
  const { t } = useTranslation();
  const { space } = useRhythm();
  const { isLandscape } = useWindowSizes();
  const { dateRange } = filters;
  const isMotionOff = useMotionOff();
  const half = isLandscape && { flex: 1 };
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrollTo = (box: View) =>
    content.current &&
    box.measureLayout(content.current, (_, y) => page.current?.scrollTo({ y, animated: !isMotionOff }));

  return (
    <ScrollView ref={page} contentContainerStyle={{ padding: space.edge, paddingTop: 0 }}>
      <View ref={content}>
        <Choices
          look="rows"
          label={label}
          choices={choices}
          chosen={dateRange || null}
          onChoose={(period) => onChange({ dateRange: period })}
        />
        {dateRange === "custom" ? (
          <View style={{ flexDirection: isLandscape ? "row" : "column", gap: space.apart, paddingTop: space.near }}>
            {ends.map((end) => (
              <View key={end} style={half}>
                <DayPicker
                  label={t(`search:${end}`)}
                  day={filters[end]}
                  onPick={(day) => onChange({ [end]: day })}
                  onOpen={scrollTo}
                />
              </View>
            ))}
          </View>
        ) : null}
      </View>
    </ScrollView>
  );
}
