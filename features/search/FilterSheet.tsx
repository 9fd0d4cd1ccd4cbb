import { Button } from "../../components/Button";
import { Sheet } from "../../components/overlay/Sheet";
import { useTranslation } from "../../i18n/useTranslation";
import { DateRangeFilter } from "./DateRangeFilter";
import { FacetFilter, type AuthorOrSectionSearch } from "./FacetFilter";
import { clearFilter, type FilterType } from "./filterTypes";
import { periodLabels, type SearchFilters } from "./searchFilters";

interface FilterSheetProps {
  filterType: FilterType;
  isOpen: boolean;
  filters: SearchFilters;
  setFilters: (filters: SearchFilters) => void;
  /** Searches for the author and the section by which the user wants to filter. */
  authorAndSectionSearches: Record<"author" | "section", AuthorOrSectionSearch>;
  onApply: () => void;
  onClose: () => void;
}

/**
 * A bottom sheet with the options of one filter. After selecting an option, the user presses "Apply" to update the
 * search results.
 */
export function FilterSheet({
  filterType,
  isOpen,
  filters,
  setFilters,
  authorAndSectionSearches,
  onApply,
  onClose,
}: FilterSheetProps) {
  const { t } = useTranslation();
  const { name } = filterType;
  const title = t(filterType.title);
  const selectedLabel = name === "dateRange" ? filters.dateRange && periodLabels[filters.dateRange] : filters[name];
  const changeFilters = (changes: Partial<SearchFilters>) => setFilters({ ...filters, ...changes });
  const resetFilter = () =>
    setFilters({ ...clearFilter(name, filters), ...(name === "dateRange" && { dateRange: "all" }) });

  return (
    <Sheet
      visible={isOpen}
      title={selectedLabel || title}
      actions={
        <>
          <Button
            border
            value={t("search:Reset")}
            accessibilityHint={t("search:resetHint")}
            padding
            onClick={resetFilter}
          />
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
      hasNoScrollView
      isTall
    >
      {name === "dateRange" ? (
        <DateRangeFilter label={title} filters={filters} onChange={changeFilters} />
      ) : (
        <FacetFilter
          key={name}
          label={title}
          search={authorAndSectionSearches[name]}
          selected={filters[name]}
          onSelect={(value) => changeFilters({ [name]: value })}
        />
      )}
    </Sheet>
  );
}
