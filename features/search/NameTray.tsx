import { SearchedChoices } from "../../components/form/SearchedChoices";
import { AnswerStates } from "../../components/loading/AnswerStates";
import { CommonLoader } from "../../components/loading/CommonLoader";
import { useTranslation } from "../../i18n/useTranslation";
import type { useFacetValues } from "./useFacetValues";

export type Names = ReturnType<typeof useFacetValues>;

interface NameTrayProps {
  label: string;
  names: Names;
  chosen: string;
  onChoose: (name: string) => void;
}

/** Names to choose from, found by a part of them. */
export function NameTray({ label, names, chosen, onChoose }: NameTrayProps) {
  const { t } = useTranslation();
  const { text, values, answer, getFacetValues, again } = names;
  return (
    <SearchedChoices
      label={label}
      placeholder={t("search:Search")}
      searchKey={text}
      onSearch={getFacetValues}
      choices={answer.loader ? [] : values}
      chosen={chosen}
      onChoose={onChoose}
      empty={
        <AnswerStates
          answer={answer}
          skeleton={<CommonLoader height={200} />}
          nothing={{ title: t("search:nobody") }}
          failed={t("search:noNames")}
          onRefresh={again}
        />
      }
    />
  );
}
