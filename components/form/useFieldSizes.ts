import { isTablet } from "../../platform/device/isTablet";
import { useWindowSizes } from "../../theme/useWindowSizes";

/** Of whatever is filled in: its letters, their line, and the box around it. */
export function useFieldSizes() {
  const { wp, isLandscape } = useWindowSizes();
  const fontSize = wp(isLandscape ? 2.5 : 3.3);
  return {
    fontSize,
    line: Math.round(fontSize * 1.6),
    minHeight: wp(isTablet ? 10 : isLandscape ? 11 : 13.9),
  };
}
