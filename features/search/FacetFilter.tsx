import { SearchableRadioGroup } from "../../components/form/SearchableRadioGroup";
import { CommonLoader } from "../../components/loading/CommonLoader";
import { RequestStates } from "../../components/loading/RequestStates";
import { useTranslation } from "../../i18n/useTranslation";
import type { useFacetSearch } from "./useFacetSearch";

/** The search for an author or section by which the user wants to filter the stories. */
export type AuthorOrSectionSearch = ReturnType<typeof useFacetSearch>;

interface FacetFilterProps {
  label: string;
  search: AuthorOrSectionSearch;
  /** Name of the selected author or section. Empty if the filter is off. */
  selected: string;
  onSelect: (authorOrSection: string) => void;
}

/** A list of authors or sections with a search field. */
export function FacetFilter({ label, search, selected, onSelect }: FacetFilterProps) {
  const { t } = useTranslation();
  const { searchText, values, result, getFacetValues, refetch } = search;
  return (
    <SearchableRadioGroup
      label={label}
      placeholder={t("search:Search")}
      searchKey={searchText}
      onSearch={getFacetValues}
      options={result.loader ? [] : values}
      selected={selected}
      onSelect={onSelect}
      emptyState={
        <RequestStates
          result={result}
          skeleton={<CommonLoader height={200} />}
          emptyState={{ title: t("search:nobody") }}
          errorState={t("search:noNames")}
          onRefresh={refetch}
        />
      }
    />
  );
}
