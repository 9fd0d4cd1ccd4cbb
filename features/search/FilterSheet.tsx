import { Button } from "../../components/Button";
import { Sheet } from "../../components/overlay/Sheet";
import { useTranslation } from "../../i18n/useTranslation";
import { NameTray, type Names } from "./NameTray";
import { PeriodTray } from "./PeriodTray";
import { periods, type SearchFilters } from "./searchFilters";
import { withoutTray, type Tray } from "./trays";

interface FilterSheetProps {
  tray: Tray;
  isOpen: boolean;
  filters: SearchFilters;
  setFilters: (filters: SearchFilters) => void;
  names: Record<"author" | "section", Names>;
  onApply: () => void;
  onClose: () => void;
}

/** What one filter offers. A choice counts from the next search on. */
export function FilterSheet({ tray, isOpen, filters, setFilters, names, onApply, onClose }: FilterSheetProps) {
  const { t } = useTranslation();
  const { name } = tray;
  const title = t(tray.title);
  const chosen = name === "dateRange" ? filters.dateRange && periods[filters.dateRange] : filters[name];
  const change = (changed: Partial<SearchFilters>) => setFilters({ ...filters, ...changed });
  const reset = () => setFilters({ ...withoutTray(name, filters), ...(name === "dateRange" && { dateRange: "all" }) });

  return (
    <Sheet
      visible={isOpen}
      title={chosen || title}
      actions={
        <>
          <Button border value={t("search:Reset")} accessibilityHint={t("search:resetHint")} padding onClick={reset} />
          <Button
            border
            value={t("search:Apply")}
            accessibilityHint={t("search:applyHint")}
            padding
            onClick={onApply}
          />
        </>
      }
      onClose={onClose}
      hasOwnScroll
      isTall
    >
      {name === "dateRange" ? (
        <PeriodTray label={title} filters={filters} onChange={change} />
      ) : (
        <NameTray
          key={name}
          label={title}
          names={names[name]}
          chosen={filters[name]}
          onChoose={(value) => change({ [name]: value })}
        />
      )}
    </Sheet>
  );
}
