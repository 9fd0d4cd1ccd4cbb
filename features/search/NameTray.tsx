import { ScrollView, View } from "react-native";

import { Choices } from "../../components/form/Choices";
import { AnswerStates } from "../../components/loading/AnswerStates";
import { CommonLoader } from "../../components/loading/CommonLoader";
import { SearchInput } from "../../components/SearchInput";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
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
  const { space } = useRhythm();
  const { text, values, answer, getFacetValues, again } = names;
  return (
    <>
      <View style={{ paddingHorizontal: space.edge, paddingBottom: space.near }}>
        <SearchInput
          placeholder={t("search:Search")}
          searchKey={text}
          onSearch={getFacetValues}
          onClearSearch={() => getFacetValues("")}
        />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1, padding: space.edge }}>
        {values.length && !answer.loader ? (
          <Choices look="rows" label={label} choices={values} chosen={chosen} onChoose={onChoose} />
        ) : (
          <AnswerStates
            answer={answer}
            skeleton={<CommonLoader height={200} />}
            nothing={{ title: t("search:nobody") }}
            failed={t("search:noNames")}
            onRefresh={again}
          />
        )}
      </ScrollView>
    </>
  );
}
