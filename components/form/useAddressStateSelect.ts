import { useState } from "react";

import { INDIAN_STATE_LIST } from "../../data/config/indianStates";
import type { Field } from "./useForm";

/** The state of an address, chosen from a list that can be searched. */
export function useAddressStateSelect(state: Field) {
  const [showSelectState, setShowSelectState] = useState(false);
  const [searchKey, setSearchKey] = useState("");
  /** The list opens whole, although what was last searched for still stands above it. */
  const [filterText, setFilterText] = useState("");
  const search = (text: string) => {
    setSearchKey(text);
    setFilterText(text.toLowerCase());
  };

  return {
    ...state,
    showSelectState,
    searchKey,
    list: INDIAN_STATE_LIST.filter(({ name }) => name.toLowerCase().includes(filterText)),
    onToggle() {
      setShowSelectState(!showSelectState);
      setFilterText("");
    },
    onSelect(name: string) {
      state.onChange(name);
      setShowSelectState(false);
    },
    onSearch: (change: string | { target: { value: string } }) =>
      search(typeof change === "string" ? change : change.target.value),
  };
}
