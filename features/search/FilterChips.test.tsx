import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { Calendar } from "./Calendar";
import { FilterChips } from "./FilterChips";
import { noFilters } from "./searchFilters";

testFollowsSettings(
  <>
    <FilterChips filters={noFilters} onPress={() => undefined} />
    <Calendar label="Day" day={new Date(2027, 0, 5, 12)} onPick={() => undefined} />
  </>,
);
