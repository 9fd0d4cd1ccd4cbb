import { useFontLevelByTextSize } from "../../theme/useFontLevelByTextSize";

/** Font levels of the menu, which depend on the user's text size. */
export const useMenuFontLevels = () => ({
  greeting: useFontLevelByTextSize({ Small: "h8", Regular: "h6", Large: "h4", other: "h4" }),
  account: useFontLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h6" }),
  entry: useFontLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h5" }),
});
