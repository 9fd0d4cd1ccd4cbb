import { ScrollView, View } from "react-native";

import { Choices } from "../../components/form/Choices";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { DayPicker } from "./DayPicker";
import { periods, type Period, type SearchFilters } from "./searchFilters";

const choices = Object.entries(periods).map(([value, label]) => ({ value: value as Period, label }));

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
  const { dateRange, startDate, endDate } = filters;
  const half = isLandscape && { flex: 1 };
  return (
    <ScrollView contentContainerStyle={{ padding: space.edge, paddingTop: 0 }}>
      <Choices
        look="rows"
        label={label}
        choices={choices}
        chosen={dateRange || null}
        onChoose={(period) => onChange({ dateRange: period })}
      />
      {dateRange === "custom" ? (
        <View style={{ flexDirection: isLandscape ? "row" : "column", gap: space.apart, paddingTop: space.near }}>
          <View style={half}>
            <DayPicker label={t("search:startDate")} day={startDate} onPick={(day) => onChange({ startDate: day })} />
          </View>
          <View style={half}>
            <DayPicker label={t("search:endDate")} day={endDate} onPick={(day) => onChange({ endDate: day })} />
          </View>
        </View>
      ) : null}
    </ScrollView>
  );
}
