import { SearchableRadioGroup } from "../../components/form/SearchableRadioGroup";
import { CommonLoader } from "../../components/loading/CommonLoader";
import { RequestStates } from "../../components/loading/RequestStates";
import { useTranslation } from "../../i18n/useTranslation";
import type { useFacetValues } from "./useFacetValues";

export type FacetValues = ReturnType<typeof useFacetValues>;

interface FacetFilterProps {
  label: string;
  facetValues: FacetValues;
  selected: string;
  onSelect: (name: string) => void;
}

/** A list of authors or sections with a search field. */
export function FacetFilter({ label, facetValues, selected, onSelect }: FacetFilterProps) {
  const { t } = useTranslation();
  const { searchText, values, result, getFacetValues, refetch } = facetValues;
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
