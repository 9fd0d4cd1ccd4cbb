import { useLevelByTextSize } from "../../theme/useLevelByTextSize";

/** Typography levels of the menu, which depend on the user's text size. */
export const useMenuTextLevels = () => ({
  greeting: useLevelByTextSize({ Small: "h8", Regular: "h6", Large: "h4", other: "h4" }),
  account: useLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h6" }),
  entry: useLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h5" }),
});
