import { useState } from "react";

import { INDIAN_STATE_LIST } from "../../data/config/indianStates";
import type { Field } from "./useForm";

/** Manages the selection of an Indian state from a searchable list. */
export function useIndianStateSelect(indianStateField: Field) {
  const [showSelectState, setShowSelectState] = useState(false);
  const [searchKey, setSearchKey] = useState("");
  /**
   * Filters the list of states. Cleared when the list opens, so that it shows all states, although the search field
   * keeps its text.
   */
  const [filterText, setFilterText] = useState("");
  const search = (text: string) => {
    setSearchKey(text);
    setFilterText(text.toLowerCase());
  };

  return {
    ...indianStateField,
    showSelectState,
    searchKey,
    list: INDIAN_STATE_LIST.filter(({ name }) => name.toLowerCase().includes(filterText)),
    onToggle() {
      setShowSelectState(!showSelectState);
      setFilterText("");
    },
    onSelect(name: string) {
      indianStateField.onChange(name);
      setShowSelectState(false);
    },
    onSearch: (textOrEvent: string | { target: { value: string } }) =>
      search(typeof textOrEvent === "string" ? textOrEvent : textOrEvent.target.value),
  };
}
