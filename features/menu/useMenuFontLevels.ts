import { useFontLevelByTextSize } from "../../theme/useFontLevelByTextSize";

/** Returns the font levels of the menu's texts, such as "h6". They depend on the text size that the user has chosen. */
export const useMenuFontLevels = () => ({
  greeting: useFontLevelByTextSize({ Small: "h8", Regular: "h6", Large: "h4", other: "h4" }),
  account: useFontLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h6" }),
  entry: useFontLevelByTextSize({ Small: "h9", Regular: "h7", Large: "h5", other: "h5" }),
});
