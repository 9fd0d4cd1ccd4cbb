import { isTablet } from "../../platform/device/isTablet";
import { useFontSizesByRole } from "../../theme/useFontSizesByRole";
import { useFontStyleHooks } from "../../theme/useFontStyleHooks";
import { useWindowSizes } from "../../theme/useWindowSizes";

/** Returns the font size, line height and minimum height of form fields. */
export function useFieldSizes() {
  const { wp, isLandscape } = useWindowSizes();
  const { typography } = useFontStyleHooks();
  const { fieldText } = useFontSizesByRole();
  const fontSize = isLandscape ? wp(2.5) : typography.medium[fieldText].fontSize;
  const lineHeight = Math.round(fontSize * 1.6);
  return {
    fontSize,
    lineHeight,
    // Fits one line of text, and the label on the upper border.
    minHeight: Math.max(wp(isTablet ? 10 : isLandscape ? 11 : 13.9), lineHeight * 1.9),
  };
}
