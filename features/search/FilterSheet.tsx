import { Button } from "../../components/Button";
import { Sheet } from "../../components/overlay/Sheet";
import { useTranslation } from "../../i18n/useTranslation";
import { DateRangeFilter } from "./DateRangeFilter";
import { NameFilter, type FacetValues } from "./NameFilter";
import { clearFilter, type FilterType } from "./filterTypes";
import { periods, type SearchFilters } from "./searchFilters";

interface FilterSheetProps {
  filterType: FilterType;
  isOpen: boolean;
  filters: SearchFilters;
  setFilters: (filters: SearchFilters) => void;
  names: Record<"author" | "section", FacetValues>;
  onApply: () => void;
  onClose: () => void;
}

/** A bottom sheet with the options of one filter. They apply to the next search. */
export function FilterSheet({ filterType, isOpen, filters, setFilters, names, onApply, onClose }: FilterSheetProps) {
  const { t } = useTranslation();
  const { name } = filterType;
  const title = t(filterType.title);
  const chosen = name === "dateRange" ? filters.dateRange && periods[filters.dateRange] : filters[name];
  const change = (changed: Partial<SearchFilters>) => setFilters({ ...filters, ...changed });
  const reset = () => setFilters({ ...clearFilter(name, filters), ...(name === "dateRange" && { dateRange: "all" }) });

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
        <DateRangeFilter label={title} filters={filters} onChange={change} />
      ) : (
        <NameFilter
          key={name}
          label={title}
          names={names[name]}
          selected={filters[name]}
          onSelect={(value) => change({ [name]: value })}
        />
      )}
    </Sheet>
  );
}
