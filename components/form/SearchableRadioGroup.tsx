import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { SearchInput } from "../SearchInput";
import { RadioGroup, type RadioGroupProps } from "./RadioGroup";

export interface SearchFieldProps {
  /** Search text in the field. */
  searchKey: string;
  /** Called when the search text changes. Must update `searchKey`, and filter the options. */
  onSearch: (searchKey: string) => void;
}

interface SearchableRadioGroupProps<Value> extends Omit<RadioGroupProps<Value>, "variant">, SearchFieldProps {
  placeholder: string;
  /** Shown if no option matches. */
  emptyState: ReactNode;
}

/** Radio buttons with a search field, for long lists in a sheet. */
export function SearchableRadioGroup<Value extends string | number>({
  placeholder,
  searchKey,
  onSearch,
  emptyState,
  ...radioGroupProps
}: SearchableRadioGroupProps<Value>) {
  const { space } = useSpacing();
  return (
    <>
      <View style={{ paddingHorizontal: space.lg, paddingBottom: space.sm }}>
        <SearchInput placeholder={placeholder} searchKey={searchKey} onSearch={onSearch} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1, padding: space.lg }}>
        {radioGroupProps.options.length ? <RadioGroup {...radioGroupProps} variant="rows" /> : emptyState}
      </ScrollView>
    </>
  );
}
