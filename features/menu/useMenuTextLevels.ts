import { useLevelByTextSize } from "../../theme/useLevelByTextSize";

/** How large the menu sets its texts, by the reader's choice. */
export const useMenuTextLevels = () => ({
  greeting: useLevelByTextSize({ Small: "h8", Regular: "h6", Large: "h4", other: "h4" }),
  account: useLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h6" }),
  entry: useLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h5" }),
});
