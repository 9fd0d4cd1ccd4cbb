import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { SearchInput } from "../SearchInput";
import { RadioGroup, type RadioGroupProps } from "./RadioGroup";

export interface SearchFieldProps {
  searchKey: string;
  /** The caller narrows the choices down. */
  onSearch: (searchKey: string) => void;
}

interface SearchableRadioGroupProps<Value> extends Omit<RadioGroupProps<Value>, "variant">, SearchFieldProps {
  /** Of the field. */
  placeholder: string;
  /** In place of the choices while there are none. */
  empty: ReactNode;
}

/** For more choices than fit on a screen: they fill a sheet, under a field that finds them by a part of their name. */
export function SearchableRadioGroup<Value extends string | number>({
  placeholder,
  searchKey,
  onSearch,
  empty,
  ...radioGroup
}: SearchableRadioGroupProps<Value>) {
  const { space } = useSpacing();
  return (
    <>
      <View style={{ paddingHorizontal: space.lg, paddingBottom: space.sm }}>
        <SearchInput placeholder={placeholder} searchKey={searchKey} onSearch={onSearch} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1, padding: space.lg }}>
        {radioGroup.options.length ? <RadioGroup {...radioGroup} variant="rows" /> : empty}
      </ScrollView>
    </>
  );
}
