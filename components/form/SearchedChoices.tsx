import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { SearchInput } from "../SearchInput";
import { Choices, type ChoicesProps } from "./Choices";

export interface SearchedBy {
  searchKey: string;
  /** The caller narrows the choices down. */
  onSearch: (searchKey: string) => void;
}

interface SearchedChoicesProps<Value> extends Omit<ChoicesProps<Value>, "look">, SearchedBy {
  /** Of the field. */
  placeholder: string;
  /** In place of the choices while there are none. */
  empty: ReactNode;
}

/** For more choices than fit on a screen: they fill a sheet, under a field that finds them by a part of their name. */
export function SearchedChoices<Value extends string | number>({
  placeholder,
  searchKey,
  onSearch,
  empty,
  ...choices
}: SearchedChoicesProps<Value>) {
  const { space } = useRhythm();
  return (
    <>
      <View style={{ paddingHorizontal: space.edge, paddingBottom: space.near }}>
        <SearchInput placeholder={placeholder} searchKey={searchKey} onSearch={onSearch} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1, padding: space.edge }}>
        {choices.choices.length ? <Choices {...choices} look="rows" /> : empty}
      </ScrollView>
    </>
  );
}
